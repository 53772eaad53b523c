package com.veltari.widgetclock

import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReadableMap
import com.reactnativeandroidwidget.RNWidget
import com.veltari.testphone.expect
import com.veltari.testphone.finish

private fun ReactApplicationContext.draw(widget: Int, vararg buttons: String) {
  val drawing = ReadableMap(mapOf("light" to ReadableMap(buttons.associateWith { null })))
  RNWidget(this, drawing, "Prayer").drawWidget(widget)
}

fun main() {
  val phone = ReactApplicationContext()
  // The last ones are made within the same millisecond.
  repeat(1000) {
    phone.draw(4, "NEXT", "REFRESH")
    phone.draw(7, "NEXT", "PREVIOUS")
  }
  phone.draw(7, "OPEN", "PREVIOUS")
  phone.homeScreen.values.forEach { it.pressAll() }
  val pressed = phone.sent.map { "${it.getIntExtra("widgetId", 0)} ${it.getStringExtra("clickAction")}" }
  expect("each button of each widget does its own work", pressed, expected = "[4 NEXT, 4 REFRESH, 7 OPEN, 7 PREVIOUS]")
  finish()
}
