package com.veltari.notificationlist

import android.app.NotificationManager
import android.content.Context
import android.content.Intent
import expo.modules.notifications.service.NotificationsService

/** Android drops what an app shows beyond 25 notifications, calls to prayer among them. */
private const val MOST_SHOWN = 20

/** What stands before the colon of a notification's id; the app gives such ids to what shares a place. */
private fun placeOf(id: String) = id.substringBefore(':', "")

/**
 * Shows the app's notifications in place of the package's own receiver, also while the app is closed. Each first takes
 * the last one of its place out of the phone's list, and the oldest ones when the list grows long.
 */
class NotificationList : NotificationsService() {
  override fun onPresentNotification(context: Context, intent: Intent) {
    intent.data?.pathSegments?.firstOrNull()?.let { makeRoom(context, it) }
    super.onPresentNotification(context, intent)
  }

  private fun makeRoom(context: Context, id: String) {
    val list = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
    // What rings until it is stopped has no tag.
    val others = list.activeNotifications.filter { it.tag != null && it.tag != id }.sortedByDescending { it.postTime }
    others.forEachIndexed { at, other ->
      val isFormer = placeOf(id) != "" && placeOf(other.tag) == placeOf(id)
      if (isFormer || at >= MOST_SHOWN - 1) list.cancel(other.tag, other.id)
    }
  }
}
