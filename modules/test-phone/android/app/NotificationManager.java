package android.app;

import android.service.notification.StatusBarNotification;
import java.util.ArrayList;
import java.util.HashMap;
import java.util.List;
import java.util.Map;
import org.jetbrains.annotations.Nullable;

public class NotificationManager {
  public boolean allowsPolicy = true;
  public final List<StatusBarNotification> shown = new ArrayList<>();

  public final Map<String, NotificationChannel> channels = new HashMap<>();

  public boolean isNotificationPolicyAccessGranted() {
    return allowsPolicy;
  }

  public StatusBarNotification[] getActiveNotifications() {
    return shown.toArray(new StatusBarNotification[0]);
  }

  public @Nullable NotificationChannel getNotificationChannel(@Nullable String id) {
    return channels.get(id);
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
