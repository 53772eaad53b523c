package com.veltari.alarmscreen

import android.app.Notification
import android.app.NotificationChannel
import android.content.Intent
import android.os.Bundle
import android.service.notification.StatusBarNotification
import com.veltari.testphone.expect
import com.veltari.testphone.finish

private val alarm = Bundle().apply {
  putString("id", "cal_alarm_7")
  putString("title", "School meeting")
  putBundle("android", Bundle().apply { putString("channelId", "appointments") })
}

private fun AlarmActivity.ring() = open(Intent(this, AlarmActivity::class.java).putExtra("notification", alarm))

fun main() {
  with(AlarmActivity()) {
    notifications.shown += StatusBarNotification(null, "cal_alarm_7".hashCode(), 0)
    ring()
    val title = dialog?.title
    dialog?.pressPositive()
    expect("the button stops what rings", title, notifications.shown.size, isFinished, expected = "School meeting 0 true")
  }
  with(AlarmActivity()) {
    notifications.channels["appointments"] = NotificationChannel(Notification.VISIBILITY_PRIVATE)
    ring()
    expect("a locked phone keeps private texts to itself", dialog?.title, dialog?.message, expected = "Veltari null")
  }
  finish()
}
