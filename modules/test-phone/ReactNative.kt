package com.facebook.react.bridge

import android.content.Context
import android.os.Bundle

class ReactApplicationContext : Context()

open class ReadableMap(private val values: Map<String, Any?> = emptyMap()) {
  fun getMap(name: String) = values[name] as ReadableMap?

  fun toHashMap() = HashMap(values)
}

/** What is written is read by nobody here. */
class WritableMap(values: Map<String, Any?> = emptyMap()) : ReadableMap(values) {
  fun putString(name: String, value: String?) {}

  fun putDouble(name: String, value: Double) {}

  fun putMap(name: String, value: ReadableMap?) {}

  fun putArray(name: String, value: WritableArray) {}
}

class WritableArray {
  fun pushMap(map: ReadableMap) {}
}

object Arguments {
  @JvmStatic fun createMap() = WritableMap()

  @JvmStatic fun createArray() = WritableArray()

  @JvmStatic fun makeNativeMap(values: HashMap<String, Any?>) = WritableMap(values)

  @JvmStatic fun toBundle(map: ReadableMap?) = map?.let { Bundle() }
}
