package android.graphics

import java.io.OutputStream

class Bitmap {
  enum class Config { ARGB_8888 }

  enum class CompressFormat { PNG }

  val width = 0
  val height = 0

  fun compress(format: CompressFormat, quality: Int, stream: OutputStream) = true

  companion object {
    @JvmStatic fun createBitmap(width: Int, height: Int, config: Config) = Bitmap()
  }
}

class Canvas(bitmap: Bitmap)

class Rect {
  @JvmField val left = 0
  @JvmField val top = 0
  @JvmField val right = 0
  @JvmField val bottom = 0

  fun width() = right - left

  fun height() = bottom - top
}
