package android.app;

import android.service.notification.StatusBarNotification;
import java.util.ArrayList;
import java.util.List;
import org.jetbrains.annotations.Nullable;

public class NotificationManager {
  public boolean allowsPolicy = true;
  public final List<StatusBarNotification> shown = new ArrayList<>();

  public boolean isNotificationPolicyAccessGranted() {
    return allowsPolicy;
  }

  public StatusBarNotification[] getActiveNotifications() {
    return shown.toArray(new StatusBarNotification[0]);
  }

  public void notify(@Nullable String tag, int id, Notification notification) {
    cancel(tag, id);
    shown.add(new StatusBarNotification(tag, id, notification));
  }

  public void cancel(int id) {
    cancel(null, id);
  }

  public void cancel(@Nullable String tag, int id) {
    shown.removeIf(each -> each.getId() == id && String.valueOf(each.getTag()).equals(String.valueOf(tag)));
  }
}
