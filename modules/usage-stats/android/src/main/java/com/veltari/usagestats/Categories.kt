package com.veltari.usagestats

import android.content.pm.ApplicationInfo

/** What Android doesn't tell apart shows in the names of apps. */
private val BY_NAME = listOf(
  "islamic" to listOf("quran", "koran", "muslim", "islam", "adhan", "athan", "azkar", "prayertimes"),
  "browser" to listOf("browser", "chrome", "firefox"),
  "communication" to listOf("messag", "messenger", "whatsapp", "telegram", "dialer", "mail", "contacts"),
  "education" to listOf("education", "learn", "school", "classroom", "duolingo"),
)

private val BY_KIND = mapOf(
  ApplicationInfo.CATEGORY_GAME to "games",
  ApplicationInfo.CATEGORY_AUDIO to "media",
  ApplicationInfo.CATEGORY_VIDEO to "media",
  ApplicationInfo.CATEGORY_IMAGE to "media",
  ApplicationInfo.CATEGORY_SOCIAL to "social",
  ApplicationInfo.CATEGORY_NEWS to "news",
  ApplicationInfo.CATEGORY_PRODUCTIVITY to "productivity",
)

internal fun categoryOf(packageName: String, kind: Int): String =
  BY_NAME.firstOrNull { (_, words) -> words.any { it in packageName.lowercase() } }?.first ?: BY_KIND[kind] ?: "other"
