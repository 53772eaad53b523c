package com.veltari.widgetclock

import android.net.Uri
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReadableMap
import com.reactnativeandroidwidget.RNWidget
import com.reactnativeandroidwidget.RNWidgetImageProvider
import com.veltari.testphone.expect
import com.veltari.testphone.finish

fun main() {
  val phone = ReactApplicationContext()
  RNWidget(phone, ReadableMap(mapOf("light" to ReadableMap())), "Prayer").drawWidget(4)
  val pictures = RNWidgetImageProvider().apply { attachInfo(phone) }
  fun opens(address: Uri) = runCatching { pictures.openFile(address, "r") }.isSuccess

  expect("the home screen reads a picture", opens(phone.homeScreen.getValue(4).picture!!), expected = "true")
  val asked = listOf("/widget_4_mode_light.png", "/?", "/.", "/..")
  expect("other apps find neither it nor its name", asked.filter { opens(Uri.parse(it)) }, expected = "[]")
  finish()
}
