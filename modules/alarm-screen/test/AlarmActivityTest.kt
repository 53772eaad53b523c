package com.veltari.alarmscreen

import android.app.Notification
import android.app.NotificationChannel
import android.content.Intent
import android.os.Bundle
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
    val ringing = Notification().apply { flags = Notification.FLAG_INSISTENT }
    notifications.notify(null, "cal_alarm_7".hashCode(), ringing)
    ring()
    expect("says what rings", dialog?.title, expected = "School meeting")
    dialog?.pressPositive()
    val left = notifications.shown.map { with(it.notification) { "$flags $isHeard $coversScreen" } }
    expect("the button stops what rings, which can still be read", left, isFinished, expected = "[0 false false] true")
  }
  with(AlarmActivity()) {
    notifications.channels["appointments"] = NotificationChannel(Notification.VISIBILITY_PRIVATE)
    ring()
    expect("a locked phone keeps private texts to itself", dialog?.title, dialog?.message, expected = "Veltari null")
  }
  finish()
}
