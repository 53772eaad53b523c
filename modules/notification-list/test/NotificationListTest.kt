package com.veltari.notificationlist

import android.content.Context
import android.content.Intent
import android.net.Uri
import android.service.notification.StatusBarNotification
import com.veltari.testphone.expect
import com.veltari.testphone.finish

private fun shownAfter(vararg ids: String, context: Context = Context()): List<String?> {
  for (id in ids) NotificationList().onReceive(context, Intent("", Uri.parse("$id/present")))
  return context.notifications.shown.map { it.tag }
}

fun main() {
  expect(
    "only the newest of a place stays",
    *shownAfter("prayer:1", "message", "adhkaar:1", "prayer:2").toTypedArray(),
    expected = "message adhkaar:1 prayer:2",
  )
  expect(
    "the oldest ones leave before the phone drops a call to prayer",
    shownAfter(*Array(30) { "message$it" }, "prayer:1").let { "${it.size} ${it.first()} ${it.last()}" },
    expected = "20 message11 prayer:1",
  )
  val ringing = Context().apply { notifications.shown += StatusBarNotification(null, 7, 0) }
  expect(
    "an alarm that rings goes on",
    shownAfter(*Array(30) { "message$it" }, context = ringing).first(),
    expected = "null",
  )
  finish()
}
