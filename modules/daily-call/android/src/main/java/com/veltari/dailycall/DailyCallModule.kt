package com.veltari.dailycall

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import androidx.work.Data
import androidx.work.ExistingPeriodicWorkPolicy
import androidx.work.ListenableWorker
import androidx.work.PeriodicWorkRequest
import androidx.work.WorkManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit

class DailyCallModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("DailyCall")

    AsyncFunction("callDaily") { callDaily(requireNotNull(appContext.reactContext)) }
  }
}

/** The widgets' own way to start the app's code without a screen. A widget without a name isn't drawn. */
internal val worker =
  Class.forName("com.reactnativeandroidwidget.RNWidgetBackgroundTaskWorker").asSubclass(ListenableWorker::class.java)
private val call = Data.Builder().putString("widgetName", "").putString("widgetAction", "WIDGET_UPDATE").build()

/** Needs no connection, and outlasts a restart of the phone. */
internal fun callDaily(context: Context, policy: ExistingPeriodicWorkPolicy = ExistingPeriodicWorkPolicy.KEEP) {
  val work = PeriodicWorkRequest.Builder(worker, 1, TimeUnit.DAYS).setInputData(call).build()
  WorkManager.getInstance(context).enqueueUniquePeriodicWork("daily-call", policy, work)
}

/**
 * What was planned by another clock is wrong, and so is the day of the next call: one that was far ahead would have put
 * it off for as long. Begun anew, the first call comes at once.
 */
class ClockReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) =
    callDaily(context, ExistingPeriodicWorkPolicy.CANCEL_AND_REENQUEUE)
}
