package android.appwidget;

import android.content.ComponentName;
import android.content.Context;
import android.widget.RemoteViews;
import java.util.List;

/** Of a home screen with two prayer widgets of this app, and one of another app. */
public class AppWidgetManager {
  public static final String ACTION_APPWIDGET_UPDATE = "android.appwidget.action.APPWIDGET_UPDATE";
  public static final String EXTRA_APPWIDGET_ID = "appWidgetId";
  public static final String EXTRA_APPWIDGET_IDS = "appWidgetIds";

  private final Context context;

  private AppWidgetManager(Context context) {
    this.context = context;
  }

  public static AppWidgetManager getInstance(Context context) {
    return new AppWidgetManager(context);
  }

  public void updateAppWidget(int appWidgetId, RemoteViews views) {
    context.homeScreen.put(appWidgetId, views);
  }

  public List<AppWidgetProviderInfo> getInstalledProviders() {
    return List.of(info("com.veltari.app", "Prayer"), info("com.veltari.app", "Hijri"), info("other", "Clock"));
  }

  public int[] getAppWidgetIds(ComponentName provider) {
    return switch (provider.getClassName()) {
      case "Prayer" -> new int[] {4, 7};
      case "Clock" -> new int[] {5};
      default -> new int[0];
    };
  }

  private static AppWidgetProviderInfo info(String packageName, String className) {
    return new AppWidgetProviderInfo(new ComponentName(packageName, className));
  }
}
