package android.util

object Base64 {
  const val DEFAULT = 0

  @JvmStatic fun encodeToString(input: ByteArray, flags: Int) = ""
}

object TypedValue {
  const val COMPLEX_UNIT_DIP = 1
}
