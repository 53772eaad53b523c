package com.veltari.iqamahalarm

import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class IqamahAlarmModule : Module() {
  private val silencer
    get() = PhoneSilencer(requireNotNull(appContext.reactContext))

  // All on the thread on which the receiver runs, so that nothing changes the stored state meanwhile.
  override fun definition() = ModuleDefinition {
    Name("IqamahAlarm")

    AsyncFunction("scheduleSilenceAlarms") { entries: List<Map<String, Double>> ->
      silencer.replace(entries.map(::silenceOf))
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("captureRingerModeIfNeeded") { minutes: Double ->
      silencer.remember(System.currentTimeMillis() + minutesToMs(minutes))
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("consumePriorRingerMode") { dueBy: Double ->
      silencer.forget(dueBy.toLong())
    }.runOnQueue(Queues.MAIN)
  }
}

private fun minutesToMs(minutes: Double) = (minutes * 60_000).toLong()

private fun silenceOf(entry: Map<String, Double>): Silence {
  val start = entry.getValue("triggerAtMs").toLong()
  return Silence(start, start + minutesToMs(entry.getValue("durationMinutes")))
}
