package android.app;

public class NotificationChannel {
  private final int lockscreenVisibility;

  public NotificationChannel(int lockscreenVisibility) {
    this.lockscreenVisibility = lockscreenVisibility;
  }

  public int getLockscreenVisibility() {
    return lockscreenVisibility;
  }
}
