package com.veltari.widgetclock

import android.appwidget.AppWidgetManager
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent

/** Asks the app for new drawings of its widgets, as the phone itself does every half an hour. */
class RedrawReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    val manager = AppWidgetManager.getInstance(context)
    for (provider in manager.installedProviders.map { it.provider }.filter { it.packageName == context.packageName }) {
      val widgets = manager.getAppWidgetIds(provider)
      if (widgets.isEmpty()) continue
      val update = Intent(AppWidgetManager.ACTION_APPWIDGET_UPDATE).setComponent(provider)
      context.sendBroadcast(update.putExtra(AppWidgetManager.EXTRA_APPWIDGET_IDS, widgets))
    }
  }
}
