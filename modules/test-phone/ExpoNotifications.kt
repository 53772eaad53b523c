package expo.modules.notifications.service

import android.app.NotificationManager
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.service.notification.StatusBarNotification

/** Shows a notification under its id, in the order in which they come. */
open class NotificationsService : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) = onPresentNotification(context, intent)

  open fun onPresentNotification(context: Context, intent: Intent) {
    val list = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
    val tag = intent.data!!.pathSegments.first()
    list.cancel(tag, 0)
    list.shown += StatusBarNotification(tag, 0, (list.shown.maxOfOrNull { it.postTime } ?: 0) + 1)
  }
}
