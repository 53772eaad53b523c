package android.app;

public class NotificationManager {
  public boolean allowsPolicy = true;

  public boolean isNotificationPolicyAccessGranted() {
    return allowsPolicy;
  }
}
