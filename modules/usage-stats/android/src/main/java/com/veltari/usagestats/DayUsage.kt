package com.veltari.usagestats

/** An activity of an app that came to the front or left it; all of them leave when the phone shuts down. */
internal data class Change(val time: Long, val kind: Kind, val app: String = "", val activity: String = "")

internal enum class Kind { SHOWN, HIDDEN, SHUTDOWN }

internal class AppUse {
  var openCount = 0
  var usedMs = 0L
  private val shown = mutableSetOf<String>()
  private var since = 0L
  private var isKnown = false

  fun show(activity: String, time: Long) {
    if (shown.isEmpty()) since = time
    shown += activity
    isKnown = true
  }

  /** The first that is heard of an app may be its leaving: then it was in front since the day began. */
  fun hide(activity: String, time: Long, dayStart: Long) {
    if (!isKnown) show(activity, dayStart)
    if (shown.remove(activity) && shown.isEmpty()) usedMs += time - since
  }

  fun hideAll(time: Long) {
    if (shown.isNotEmpty()) usedMs += time - since
    shown.clear()
  }
}

/** How long each app was in front between two moments, and how often somebody went to it. */
internal fun usageOf(changes: Sequence<Change>, start: Long, end: Long): Map<String, AppUse> {
  val apps = linkedMapOf<String, AppUse>()
  var inFront: String? = null
  for ((time, kind, app, activity) in changes) {
    if (kind == Kind.SHUTDOWN) {
      apps.values.forEach { it.hideAll(time) }
      inFront = null
      continue
    }
    val use = apps.getOrPut(app, ::AppUse)
    if (kind == Kind.HIDDEN) {
      use.hide(activity, time, start)
      continue
    }
    if (inFront != app) use.openCount++
    inFront = app
    use.show(activity, time)
  }
  apps.values.forEach { it.hideAll(end) }
  return apps
}
