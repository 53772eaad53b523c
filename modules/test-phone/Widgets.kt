package com.reactnativeandroidwidget

import android.content.Context
import com.reactnativeandroidwidget.builder.CollectionViewItem

// What the package's own drawing of a widget, which the tests run, finds beside it.

object RNWidgetUtil {
  @JvmStatic fun getWidgetIds(context: Context, widgetName: String) = intArrayOf()

  @JvmStatic fun getWidgetProviderClassName(context: Context, widgetName: String) = widgetName

  @JvmStatic fun getWidgetWidth(context: Context, widgetId: Int) = 0

  @JvmStatic fun getWidgetHeight(context: Context, widgetId: Int) = 0

  @JvmStatic fun dpToPx(context: Context, dpValue: Double) = 0

  @JvmStatic fun pxToDp(context: Context, pxValue: Double) = 0.0
}

class RNWidgetCollectionService {
  companion object {
    const val MAX_COLLECTION_WIDGETS = 2

    @JvmStatic
    fun storeCollection(context: Context, widgetId: Int, collectionId: Int, items: List<CollectionViewItem>, mode: String) {}

    @JvmStatic fun getImageName(widgetId: Int, collectionId: Int, position: Int, mode: String) = ""
  }
}

class R {
  object id {
    const val rn_widget_clickable_area = 1
    const val rn_widget_clickable_container = 2
    const val rn_widget_clickable_positioner = 3
    const val rn_widget_collection_container = 4
    const val rn_widget_image_dark = 5
    const val rn_widget_image_light = 6
    const val rn_widget_list_0 = 7
    const val rn_widget_list_0_wrapper = 8
    const val rn_widget_list_1 = 9
    const val rn_widget_list_1_wrapper = 10
    const val rn_widget_list_positioner = 11
  }

  object layout {
    const val rn_widget = 1
    const val rn_widget_clickable = 2
    const val rn_widget_list = 3
  }
}
