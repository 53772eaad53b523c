package android.content.pm;

import android.content.Intent;
import org.jetbrains.annotations.Nullable;

public class PackageManager {
  public static class NameNotFoundException extends Exception {}

  public ApplicationInfo getApplicationInfo(String packageName, int flags) throws NameNotFoundException {
    return new ApplicationInfo();
  }

  public CharSequence getApplicationLabel(ApplicationInfo info) {
    return info.loadLabel(this);
  }

  /** The home screen has no icon of its own. */
  public @Nullable Intent getLaunchIntentForPackage(String packageName) {
    return packageName.equals("home") ? null : new Intent(packageName);
  }
}
