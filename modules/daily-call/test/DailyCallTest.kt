package com.veltari.dailycall

import android.content.Context
import android.content.Intent
import androidx.work.WorkManager
import com.veltari.testphone.expect
import com.veltari.testphone.finish

fun main() {
  val phone = Context()
  repeat(2) { callDaily(phone) }
  ClockReceiver().onReceive(phone, Intent("android.intent.action.TIME_SET"))
  expect(
    "calls the app once a day, and when the clock is set",
    WorkManager.getInstance(phone).enqueued,
    expected = "[every 1 DAYS: WIDGET_UPDATE, once: WIDGET_UPDATE]",
  )
  finish()
}
