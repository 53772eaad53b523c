package com.veltari.widgetclock

import android.appwidget.AppWidgetManager
import android.content.Context
import android.content.Intent
import com.veltari.testphone.expect
import com.veltari.testphone.finish

fun main() {
  with(Context()) {
    RedrawReceiver().onReceive(this, Intent(""))
    val asked = sent.map { "${it.component?.className} ${it.getIntArrayExtra(AppWidgetManager.EXTRA_APPWIDGET_IDS)?.toList()}" }
    expect("asks for the app's own widgets that stand on the home screen", asked, expected = "[Prayer [4, 7]]")
  }
  with(Context()) {
    alarms.allowsExact = false
    redrawAt(this, 1000)
    expect("a moment is kept without the right to exact alarms", alarms.next, expected = "601000")
  }
  finish()
}
