package com.veltari.dailycall

import android.content.Context
import android.content.Intent
import androidx.work.WorkManager
import com.veltari.testphone.expect
import com.veltari.testphone.finish
import java.io.File

fun main() {
  val phone = Context()
  val begun = WorkManager.getInstance(phone).enqueued
  repeat(2) { callDaily(phone) }
  expect("calls the app once a day", begun, expected = "[every 1 DAYS: WIDGET_UPDATE]")
  ClockReceiver().onReceive(phone, Intent("android.intent.action.TIME_SET"))
  expect("begins anew when the clock is set", begun.size, expected = "2")
  val source = "node_modules/react-native-android-widget/android/src/main/java/${worker.name.replace('.', '/')}.java"
  expect("the widgets' package still has what it calls", File(source).exists(), expected = "true")
  finish()
}
