package com.veltari.alarmscreen

import android.app.Activity
import android.app.AlertDialog
import android.app.Notification
import android.app.NotificationManager
import android.content.Context
import android.os.Build
import android.os.Bundle

/** What an alarm shows over the lock screen: its own texts, where the lock may show them, and a button that stops it. */
class AlarmActivity : Activity() {
  private val manager get() = getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager

  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val alarm = intent.getBundleExtra("notification") ?: return finish()
    // Its channel can't tell: an app may not set there what the lock shows. Each number of the app's code is a double.
    val isPublic = alarm.getBundle("android")?.getDouble("visibility")?.toInt() == Notification.VISIBILITY_PUBLIC
    AlertDialog.Builder(this, android.R.style.Theme_DeviceDefault_Dialog_Alert)
      .setTitle(if (isPublic) alarm.getString("title") else applicationInfo.loadLabel(packageManager))
      .setMessage(if (isPublic) alarm.getString("body") else null)
      .setCancelable(false)
      .setPositiveButton(android.R.string.ok) { _, _ ->
        // The service that rings shows an alarm under the hash of its id.
        silence(alarm.getString("id").hashCode())
        finish()
      }
      .show()
  }

  /** It only stops ringing when it is taken away. So it comes back without a sound: who unlocks the phone can read it. */
  private fun silence(id: Int) {
    val alarm = manager.activeNotifications.find { it.id == id }?.notification
    manager.cancel(id)
    if (alarm == null || Build.VERSION.SDK_INT < Build.VERSION_CODES.O) return
    val quiet = Notification.Builder.recoverBuilder(this, alarm)
      .setFullScreenIntent(null, false)
      // One of a group that leaves the sound to its summary is silent, whatever its channel says.
      .setGroup("silenced")
      .setGroupAlertBehavior(Notification.GROUP_ALERT_SUMMARY)
      .build()
    quiet.flags = quiet.flags and Notification.FLAG_INSISTENT.inv()
    manager.notify("silenced", id, quiet)
  }
}
