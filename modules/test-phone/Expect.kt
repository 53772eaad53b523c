package com.veltari.testphone

import kotlin.system.exitProcess

private var failed = 0

/** Compares what was found, one after another, with what is expected, and says why it matters when they differ. */
fun expect(why: String, vararg found: Any?, expected: String) {
  if (found.joinToString(" ") == expected) return
  failed++
  println("$why: expected $expected, found ${found.joinToString(" ")}")
}

/** Ends a test's run. */
fun finish(): Nothing = exitProcess(if (failed == 0) 0 else 1)
