package android.app;

import android.content.Context;
import org.jetbrains.annotations.Nullable;

public class Notification {
  public static final int VISIBILITY_PUBLIC = 1;
  public static final int FLAG_INSISTENT = 4;
  public static final int GROUP_ALERT_SUMMARY = 1;

  public int flags;
  public @Nullable PendingIntent fullScreenIntent = new PendingIntent(null, null);
  private @Nullable String group;
  private int alertBehavior;

  public boolean isHeard() {
    return group == null || alertBehavior != GROUP_ALERT_SUMMARY;
  }

  public static class Builder {
    private final Notification notification;

    private Builder(Notification notification) {
      this.notification = notification;
    }

    public static Builder recoverBuilder(Context context, Notification notification) {
      return new Builder(notification);
    }

    public Builder setFullScreenIntent(@Nullable PendingIntent intent, boolean isUrgent) {
      notification.fullScreenIntent = intent;
      return this;
    }

    public Builder setGroup(@Nullable String group) {
      notification.group = group;
      return this;
    }

    public Builder setGroupAlertBehavior(int behavior) {
      notification.alertBehavior = behavior;
      return this;
    }

    public Notification build() {
      return notification;
    }
  }
}
