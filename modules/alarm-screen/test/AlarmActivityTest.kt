package com.veltari.alarmscreen

import android.app.Notification
import android.content.Intent
import android.os.Bundle
import com.veltari.testphone.expect
import com.veltari.testphone.finish

private fun AlarmActivity.ring(title: String, visibility: Double) {
  val alarm = Bundle().apply {
    putString("id", "cal_alarm_7")
    putString("title", title)
    putBundle("android", Bundle().apply { putDouble("visibility", visibility) })
  }
  open(Intent(this, AlarmActivity::class.java).putExtra("notification", alarm))
}

fun main() {
  with(AlarmActivity()) {
    val ringing = Notification().apply { flags = Notification.FLAG_INSISTENT }
    notifications.notify(null, "cal_alarm_7".hashCode(), ringing)
    ring("Dhuhr", visibility = 1.0)
    expect("says what rings", dialog?.title, expected = "Dhuhr")
    dialog?.pressPositive()
    val left = notifications.shown.map { with(it.notification) { "$flags $isHeard $coversScreen" } }
    expect("the button stops what rings, which can still be read", left, isFinished, expected = "[0 false false] true")
  }
  with(AlarmActivity()) {
    ring("Gynaecologist", visibility = 0.0)
    expect("a locked phone keeps private texts to itself", dialog?.title, dialog?.message, expected = "Veltari null")
  }
  finish()
}
