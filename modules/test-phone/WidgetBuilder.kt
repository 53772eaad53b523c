package com.reactnativeandroidwidget.builder

import android.view.View
import android.view.ViewGroup
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReadableMap

/** Each name in a drawing is a button with that action. */
object WidgetFactory {
  @JvmStatic
  fun buildWidgetFromRoot(context: ReactApplicationContext, config: ReadableMap, width: Int, height: Int): WidgetWithViews {
    val buttons = config.toHashMap().keys.sorted().map { ClickableView(it, View(), it, ReadableMap()) }
    return WidgetWithViews(ViewGroup(), buttons, emptyList())
  }
}

class CollectionView {
  val view = View()
  val renderedViews = emptyList<CollectionViewItem>()
}
