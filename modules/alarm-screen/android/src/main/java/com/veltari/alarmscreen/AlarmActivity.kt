package com.veltari.alarmscreen

import android.app.Activity
import android.app.AlertDialog
import android.app.Notification
import android.app.NotificationManager
import android.content.Context
import android.content.Intent
import android.os.Build
import android.os.Bundle
import android.service.notification.StatusBarNotification

/**
 * What an alarm shows over the lock screen: its own texts, where the lock may show them, and a button that stops whatever
 * rings. The phone opens it once, so an alarm that comes while it is open takes the place of the earlier one's texts.
 */
class AlarmActivity : Activity() {
  private val manager get() = getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
  private var message: AlertDialog? = null

  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    show(intent)
  }

  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    message?.dismiss()
    show(intent)
  }

  private fun show(intent: Intent) {
    val alarm = intent.getBundleExtra("notification") ?: return finish()
    // Its channel can't tell: an app may not set there what the lock shows. Each number of the app's code is a double.
    val isPublic = alarm.getBundle("android")?.getDouble("visibility")?.toInt() == Notification.VISIBILITY_PUBLIC
    message = AlertDialog.Builder(this, android.R.style.Theme_DeviceDefault_Dialog_Alert)
      .setTitle(if (isPublic) alarm.getString("title") else applicationInfo.loadLabel(packageManager))
      .setMessage(if (isPublic) alarm.getString("body") else null)
      .setCancelable(false)
      .setPositiveButton(android.R.string.ok) { _, _ ->
        // Several may ring at a time, and any of them may have come here alone.
        manager.activeNotifications.filter { it.notification.fullScreenIntent != null }.forEach(::silence)
        finish()
      }
      .show()
  }

  /** It only stops ringing when it is taken away. So it comes back without a sound: who unlocks the phone can read it. */
  private fun silence(alarm: StatusBarNotification) {
    manager.cancel(alarm.id)
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.O) return
    val quiet = Notification.Builder.recoverBuilder(this, alarm.notification)
      .setFullScreenIntent(null, false)
      // One of a group that leaves the sound to its summary is silent, whatever its channel says.
      .setGroup("silenced")
      .setGroupAlertBehavior(Notification.GROUP_ALERT_SUMMARY)
      .build()
    quiet.flags = quiet.flags and Notification.FLAG_INSISTENT.inv()
    manager.notify("silenced", alarm.id, quiet)
  }
}
