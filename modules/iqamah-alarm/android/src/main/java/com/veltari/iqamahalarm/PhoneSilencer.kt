package com.veltari.iqamahalarm

import android.app.AlarmManager
import android.app.NotificationManager
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.media.AudioManager
import android.os.Build

private const val MINUTE = 60_000

/** Milliseconds since 1970. */
internal class Silence(val start: Long, val end: Long) {
  /** One that lies ahead by more than a correction of the clock was begun before the clock was set back: it is over. */
  fun isUnderWay(now: Long) = now >= start - MINUTE && now < end

  override fun toString() = "$start-$end"
}

private fun silencesIn(text: String?) = (text ?: "").split(" ").filter { it.isNotEmpty() }.map {
  val (start, end) = it.split("-")
  Silence(start.toLong(), end.toLong())
}

/**
 * Silences the phone at the planned times, and then lets it ring again as it did before. What is planned is stored, and
 * one alarm is set for whatever comes next: [update] does all that is due, however late it is called.
 */
internal class PhoneSilencer(
  private val context: Context,
  private val clock: () -> Long = System::currentTimeMillis,
) {
  private val stored = context.getSharedPreferences("iqamah_alarm", Context.MODE_PRIVATE)
  private val alarms = context.getSystemService(Context.ALARM_SERVICE) as AlarmManager
  private val audio = context.getSystemService(Context.AUDIO_SERVICE) as AudioManager
  private val notifications = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager

  private val isPunctual = Build.VERSION.SDK_INT < Build.VERSION_CODES.S || alarms.canScheduleExactAlarms()
  private val isSilent get() = audio.ringerMode == AudioManager.RINGER_MODE_SILENT

  private var planned: List<Silence>
    get() = silencesIn(stored.getString("planned", null))
    set(silences) = stored.edit().putString("planned", silences.joinToString(" ")).apply()

  /** The silence under way. */
  private var current: Silence?
    get() = silencesIn(stored.getString("current", null)).firstOrNull()
    set(silence) = stored.edit().putString("current", silence?.toString()).apply()

  /** Puts these silences in place of the planned ones. One that has begun still ends at its time. */
  fun replace(silences: List<Silence>): Int {
    planned = silences
    update()
    return silences.size
  }

  fun update() {
    val now = clock()
    // Without this right the phone refuses a change of how it rings.
    if (notifications.isNotificationPolicyAccessGranted) {
      if (current?.isUnderWay(now) == false) forget()?.let { audio.ringerMode = it }
      val begun = planned.filter { it.start <= now && now < it.end }
      if (isPunctual && begun.isNotEmpty()) {
        remember(begun.maxOf { it.end })
        audio.ringerMode = AudioManager.RINGER_MODE_SILENT
      }
    }
    planned = planned.filter { it.start > now }
    setAlarm()
  }

  /** Keeps how the phone rings now, to go back to it at this time. A phone that is silent already has nothing to keep. */
  fun remember(until: Long) {
    if (!isSilent) stored.edit().putInt("ringerMode", audio.ringerMode).apply()
    val former = current
    current = Silence(former?.start ?: clock(), maxOf(former?.end ?: 0, until))
    setAlarm()
  }

  /**
   * Ends the silence that is due by then, and gives how the phone is to ring: nothing when it stays as it is, because
   * the user has changed it meanwhile or had silenced it before.
   */
  fun forget(dueBy: Long = Long.MAX_VALUE): Int? {
    if ((current?.end ?: 0) > dueBy) return null
    val mode = if (isSilent && stored.contains("ringerMode")) stored.getInt("ringerMode", 0) else null
    stored.edit().remove("ringerMode").remove("current").apply()
    setAlarm()
    return mode
  }

  private fun setAlarm() {
    val flags = PendingIntent.FLAG_UPDATE_CURRENT or PendingIntent.FLAG_IMMUTABLE
    val intent = PendingIntent.getBroadcast(context, 0, Intent(context, SilenceReceiver::class.java), flags)
    val starts = if (isPunctual) planned.map { it.start } else emptyList()
    val next = (starts + listOfNotNull(current?.end)).filter { it > clock() }.minOrNull()
    when {
      next == null -> alarms.cancel(intent)
      isPunctual -> alarms.setExactAndAllowWhileIdle(AlarmManager.RTC_WAKEUP, next, intent)
      // Rather a few minutes late than silent for good.
      else -> alarms.setAndAllowWhileIdle(AlarmManager.RTC_WAKEUP, next, intent)
    }
  }
}
