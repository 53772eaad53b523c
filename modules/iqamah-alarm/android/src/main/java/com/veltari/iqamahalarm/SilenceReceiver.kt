package com.veltari.iqamahalarm

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.util.Log

/** Runs at a planned moment, and whenever the phone may have lost its alarms or its clock was set. */
class SilenceReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    try {
      PhoneSilencer(context).update()
    } catch (refusal: RuntimeException) {
      // The user may take a right back at any moment; a failure here would end the app.
      Log.w("IqamahAlarm", "The phone refused a change of its sound", refusal)
    }
  }
}
