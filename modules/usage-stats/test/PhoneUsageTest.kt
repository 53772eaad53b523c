package com.veltari.usagestats

import android.app.usage.UsageEvents.Event
import android.content.Context
import com.veltari.testphone.expect
import com.veltari.testphone.finish

private const val MINUTE = 60_000L
private const val DAY = 24 * 60

/** A phone on which things happen at a minute of the second day, and what the module tells of that day at noon. */
private fun told(vararg events: Triple<Int, Int, String>): List<String> {
  val context = Context()
  for ((minute, type, app) in events) context.usage.add((DAY + minute) * MINUTE, type, app)
  return PhoneUsage(context) { (DAY + 720) * MINUTE }.ofDay(0).map {
    "${it["packageName"]}:${(it["usageSeconds"] as Int) / 60}:${it["openCount"]}"
  }
}

fun main() {
  val shown = Event.ACTIVITY_RESUMED
  val hidden = Event.ACTIVITY_PAUSED
  expect(
    "each app has its minutes and how often somebody went to it",
    *told(
      Triple(10, shown, "game"),
      Triple(20, hidden, "game"),
      Triple(20, shown, "game"),
      Triple(25, hidden, "game"),
      Triple(25, shown, "chat"),
      Triple(30, hidden, "chat"),
      Triple(30, shown, "game"),
      Triple(31, hidden, "game"),
    ).toTypedArray(),
    expected = "game:16:2 chat:5:1",
  )
  expect(
    "what was open at midnight counts from there, what is open now up to now",
    *told(Triple(5, hidden, "game"), Triple(700, shown, "chat")).toTypedArray(),
    expected = "game:5:0 chat:20:1",
  )
  expect(
    "a phone that is off isn't in use",
    *told(Triple(10, shown, "game"), Triple(15, Event.DEVICE_SHUTDOWN, "android")).toTypedArray(),
    expected = "game:5:1",
  )
  expect(
    "neither this app nor the home screen is told",
    *told(Triple(10, shown, "com.veltari.app"), Triple(300, shown, "home")).toTypedArray(),
    expected = "",
  )
  expect(
    "a name tells more than Android does",
    categoryOf("org.quran.reader", 8),
    categoryOf("org.chess", 0),
    categoryOf("org.weather", -1),
    expected = "islamic games other",
  )
  finish()
}
