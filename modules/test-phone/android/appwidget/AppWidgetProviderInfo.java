package android.appwidget;

import android.content.ComponentName;

public class AppWidgetProviderInfo {
  public final ComponentName provider;

  public AppWidgetProviderInfo(ComponentName provider) {
    this.provider = provider;
  }
}
