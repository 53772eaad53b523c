package com.veltari.alarmscreen

import android.app.Notification
import android.content.Intent
import android.os.Bundle
import com.veltari.testphone.expect
import com.veltari.testphone.finish

private fun AlarmActivity.ring(title: String, visibility: Double) {
  notifications.notify(null, title.hashCode(), Notification().apply { flags = Notification.FLAG_INSISTENT })
  val alarm = Bundle().apply {
    putString("title", title)
    putBundle("android", Bundle().apply { putDouble("visibility", visibility) })
  }
  open(Intent(this, AlarmActivity::class.java).putExtra("notification", alarm))
}

fun main() {
  with(AlarmActivity()) {
    ring("Dhuhr", visibility = 1.0)
    expect("says what rings", dialog?.title, expected = "Dhuhr")
    ring("Dentist", visibility = 1.0)
    expect("says what rings by now", dialog?.title, expected = "Dentist")
    repeat(2) { dialog?.pressPositive() }
    val left = notifications.shown.map { with(it.notification) { "$flags $isHeard $fullScreenIntent" } }
    val quiet = "0 false null"
    expect("the button stops all that rings, which can still be read", left, isFinished, expected = "[$quiet, $quiet] true")
  }
  with(AlarmActivity()) {
    ring("Gynaecologist", visibility = 0.0)
    expect("a locked phone keeps private texts to itself", dialog?.title, dialog?.message, expected = "Veltari null")
  }
  finish()
}
