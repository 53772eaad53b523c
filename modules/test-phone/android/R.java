package android;

public final class R {
  public static final class string {
    public static final int ok = 17039370;
  }

  public static final class style {
    public static final int Theme_DeviceDefault_Dialog_Alert = 16974545;
  }
}
