package android.view

import android.graphics.Canvas
import android.graphics.Rect

/** One without a size. */
open class View {
  val measuredWidth = 0
  val measuredHeight = 0

  fun draw(canvas: Canvas) {}

  fun getDrawingRect(outRect: Rect) {}
}

class ViewGroup : View() {
  fun offsetDescendantRectToMyCoords(descendant: View, rect: Rect) {}
}
