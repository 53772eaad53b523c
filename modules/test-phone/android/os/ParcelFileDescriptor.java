package android.os;

import java.io.File;

/** A phone opens folders, too. */
public record ParcelFileDescriptor(File file) {
  public static final int MODE_READ_ONLY = 0x10000000;

  public static ParcelFileDescriptor open(File file, int mode) {
    return new ParcelFileDescriptor(file);
  }
}
