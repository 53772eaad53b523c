package com.veltari.iqamahalarm

import android.content.Context
import android.media.AudioManager
import com.veltari.testphone.expect
import com.veltari.testphone.finish

/** A phone that stands on vibrate, at 12:00, and runs the module at each of its alarms. Times are in minutes. */
private class Phone {
  val context = Context()
  var now = 0L
  val silencer get() = PhoneSilencer(context) { now * 60_000 }

  fun plan(vararg silences: Pair<Int, Int>) =
    silencer.replace(silences.map { (start, length) -> Silence(start * 60_000L, (start + length) * 60_000L) })

  /** How the phone rings at this time. */
  fun at(minute: Int): String {
    while ((context.alarms.next ?: Long.MAX_VALUE) <= minute * 60_000L) {
      now = context.alarms.next!! / 60_000
      context.alarms.next = null
      silencer.update()
    }
    now = minute.toLong()
    return listOf("silent", "vibrate", "normal")[context.audio.ringerMode]
  }

  /** The phone tells of it, whatever alarm is set. */
  fun setClock(minute: Int): String {
    now = minute.toLong()
    silencer.update()
    return at(minute)
  }

  fun restartAt(minute: Int) {
    context.alarms.next = null
    now = minute.toLong()
    silencer.update()
  }
}

fun main() {
  with(Phone()) {
    plan(10 to 5, 60 to 5)
    expect("silent for each planned time only", at(9), at(10), at(15), at(62), at(65), expected = "vibrate silent vibrate silent vibrate")
  }
  with(Phone()) {
    plan(10 to 5)
    val during = at(11)
    plan()
    expect("a silence that has begun ends after its plan is gone", during, at(14), at(15), expected = "silent silent vibrate")
  }
  with(Phone()) {
    plan(10 to 20, 25 to 10)
    expect("two that overlap end together", at(11), at(31), at(35), expected = "silent silent vibrate")
  }
  with(Phone()) {
    plan(10 to 5, 60 to 5)
    at(11)
    restartAt(30)
    expect("a phone that was off at the end rings once it is on, and keeps the plan", at(30), at(61), expected = "vibrate silent")
  }
  with(Phone()) {
    context.alarms.allowsExact = false
    plan(10 to 5)
    expect("nothing without the right to exact alarms", at(11), expected = "vibrate")
    context.alarms.allowsExact = true
    restartAt(11)
    expect("what is left of a silence once the right is given", at(12), at(15), expected = "silent vibrate")
  }
  with(Phone()) {
    plan(10 to 5)
    at(11)
    context.alarms.allowsExact = false
    plan()
    expect("a silence also ends without the right to exact alarms", at(15), expected = "vibrate")
  }
  with(Phone()) {
    context.notifications.allowsPolicy = false
    plan(10 to 5)
    expect("nothing without the right to silence the phone", at(11), expected = "vibrate")
  }
  with(Phone()) {
    silencer.remember(5 * 60_000L)
    context.audio.ringerMode = AudioManager.RINGER_MODE_SILENT
    expect("a silence that the app began itself ends", at(4), at(5), expected = "silent vibrate")
  }
  with(Phone()) {
    plan(10 to 5)
    at(11)
    silencer.forget()
    context.audio.ringerMode = AudioManager.RINGER_MODE_NORMAL
    expect("whoever wants to hear the phone again keeps its sound", at(12), at(15), expected = "normal normal")
  }
  with(Phone()) {
    plan(10 to 5)
    context.audio.ringerMode = AudioManager.RINGER_MODE_SILENT
    at(11)
    context.audio.ringerMode = AudioManager.RINGER_MODE_NORMAL
    expect("a phone that was silent before keeps the sound that is turned on meanwhile", at(15), expected = "normal")
  }
  with(Phone()) {
    plan(10 to 20, 25 to 10)
    at(11)
    context.audio.ringerMode = AudioManager.RINGER_MODE_NORMAL
    expect("the next silence gives back what was chosen during the last", at(24), at(26), at(35), expected = "normal silent normal")
  }
  with(Phone()) {
    plan(2000 to 5)
    at(2001)
    expect("a clock that is set back a day doesn't keep it mute", setClock(561), expected = "vibrate")
  }
  with(Phone()) {
    plan(10 to 5, 60 to 5)
    at(61)
    expect("what tells of the end of an earlier silence doesn't end this one", silencer.forget(15 * 60_000L), at(61), at(65), expected = "null silent vibrate")
  }
  finish()
}
