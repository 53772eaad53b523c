package android.content.pm;

public class ApplicationInfo {
  public CharSequence loadLabel(PackageManager packages) {
    return "Veltari";
  }
}
