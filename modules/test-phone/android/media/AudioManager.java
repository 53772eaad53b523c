package android.media;

public class AudioManager {
  public static final int RINGER_MODE_SILENT = 0;
  public static final int RINGER_MODE_VIBRATE = 1;
  public static final int RINGER_MODE_NORMAL = 2;

  private int ringerMode = RINGER_MODE_VIBRATE;

  public int getRingerMode() {
    return ringerMode;
  }

  public void setRingerMode(int ringerMode) {
    this.ringerMode = ringerMode;
  }
}
