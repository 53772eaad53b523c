package com.veltari.widgetclock

import android.app.AlarmManager
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WidgetClockModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WidgetClock")

    AsyncFunction("redrawAt") { time: Double ->
      redrawAt(requireNotNull(appContext.reactContext), time.toLong())
    }
  }
}

private const val WINDOW = 10 * 60_000L

/** Milliseconds since 1970; the moment takes the place of an earlier one. A sleeping phone waits until it is looked at. */
internal fun redrawAt(context: Context, time: Long) {
  val flags = PendingIntent.FLAG_UPDATE_CURRENT or PendingIntent.FLAG_IMMUTABLE
  val intent = PendingIntent.getBroadcast(context, 0, Intent(context, RedrawReceiver::class.java), flags)
  val alarms = context.getSystemService(Context.ALARM_SERVICE) as AlarmManager
  val isPunctual = Build.VERSION.SDK_INT < Build.VERSION_CODES.S || alarms.canScheduleExactAlarms()
  if (isPunctual) alarms.setExact(AlarmManager.RTC, time, intent)
  else alarms.setWindow(AlarmManager.RTC, time, WINDOW, intent)
}
