package com.veltari.usagestats

import android.app.AppOpsManager
import android.app.usage.UsageEvents
import android.app.usage.UsageStatsManager
import android.content.ActivityNotFoundException
import android.content.Context
import android.content.Intent
import android.content.pm.ApplicationInfo
import android.content.pm.PackageManager
import android.os.Build
import android.os.Process
import android.provider.Settings
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val DAY_MS = 86_400_000L

class UsageStatsModule : Module() {
  private val phone
    get() = PhoneUsage(requireNotNull(appContext.reactContext))

  override fun definition() = ModuleDefinition {
    Name("UsageStats")

    Function("isPermissionGranted") { -> phone.mayRead() }

    Function("openPermissionSettings") { -> phone.openSettings() }

    AsyncFunction("getDailyUsage") { daysBack: Int -> phone.ofDay(daysBack) }
  }
}

internal class PhoneUsage(private val context: Context, private val now: () -> Long = System::currentTimeMillis) {
  fun mayRead(): Boolean {
    val rights = context.getSystemService(Context.APP_OPS_SERVICE) as AppOpsManager
    val usage = AppOpsManager.OPSTR_GET_USAGE_STATS
    val answer = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) {
      rights.unsafeCheckOpNoThrow(usage, Process.myUid(), context.packageName)
    } else {
      @Suppress("DEPRECATION") rights.checkOpNoThrow(usage, Process.myUid(), context.packageName)
    }
    return answer == AppOpsManager.MODE_ALLOWED
  }

  fun openSettings(): Boolean = try {
    context.startActivity(Intent(Settings.ACTION_USAGE_ACCESS_SETTINGS).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    true
  } catch (_: ActivityNotFoundException) {
    false
  }

  /** Days begin at midnight UTC, as the keys do under which they are kept. */
  fun ofDay(daysBack: Int): List<Map<String, Any>> {
    val start = (now() / DAY_MS - daysBack) * DAY_MS
    val end = minOf(start + DAY_MS, now())
    val manager = context.getSystemService(Context.USAGE_STATS_SERVICE) as UsageStatsManager
    return usageOf(changesIn(manager.queryEvents(start, end)), start, end)
      .filter { (_, use) -> use.usedMs >= 1000 }
      .mapNotNull { (packageName, use) -> describe(packageName, use) }
  }

  /** Null for this app itself, and for what nobody opens by its icon, such as the home screen. */
  private fun describe(packageName: String, use: AppUse): Map<String, Any>? {
    val packages = context.packageManager
    if (packageName == context.packageName || packages.getLaunchIntentForPackage(packageName) == null) return null
    val app = try {
      packages.getApplicationInfo(packageName, 0)
    } catch (_: PackageManager.NameNotFoundException) {
      return null
    }
    val kind = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) app.category else ApplicationInfo.CATEGORY_UNDEFINED
    return mapOf(
      "packageName" to packageName,
      "appName" to packages.getApplicationLabel(app).toString(),
      "usageSeconds" to (use.usedMs / 1000).toInt(),
      "category" to categoryOf(packageName, kind),
      "openCount" to use.openCount,
    )
  }
}

private fun changesIn(events: UsageEvents): Sequence<Change> = sequence {
  val event = UsageEvents.Event()
  while (events.getNextEvent(event)) {
    val kind = when (event.eventType) {
      UsageEvents.Event.ACTIVITY_RESUMED -> Kind.SHOWN
      UsageEvents.Event.ACTIVITY_PAUSED, UsageEvents.Event.ACTIVITY_STOPPED -> Kind.HIDDEN
      UsageEvents.Event.DEVICE_SHUTDOWN -> Kind.SHUTDOWN
      else -> continue
    }
    yield(Change(event.timeStamp, kind, event.packageName ?: "", event.className ?: ""))
  }
}
