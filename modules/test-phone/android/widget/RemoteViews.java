package android.widget;

import android.app.PendingIntent;
import android.content.Intent;
import android.net.Uri;
import java.util.ArrayList;
import java.util.List;
import org.jetbrains.annotations.Nullable;

/** A drawing of which only what can be pressed counts. */
public class RemoteViews {
  public @Nullable Uri picture;
  private final List<RemoteViews> children = new ArrayList<>();
  private @Nullable PendingIntent onClick;

  public RemoteViews(String packageName, int layoutId) {}

  /** Presses each of its buttons once. */
  public void pressAll() {
    if (onClick != null) onClick.send();
    children.forEach(RemoteViews::pressAll);
  }

  public void addView(int viewId, RemoteViews nestedView) {
    children.add(nestedView);
  }

  public void setOnClickPendingIntent(int viewId, PendingIntent pendingIntent) {
    onClick = pendingIntent;
  }

  public void removeAllViews(int viewId) {}

  public void setBoolean(int viewId, String methodName, boolean value) {}

  public void setContentDescription(int viewId, CharSequence contentDescription) {}

  public void setImageViewUri(int viewId, Uri uri) {
    picture = uri;
  }

  public void setInt(int viewId, String methodName, int value) {}

  public void setPendingIntentTemplate(int viewId, PendingIntent pendingIntentTemplate) {}

  public void setRemoteAdapter(int viewId, Intent intent) {}

  public void setViewLayoutHeight(int viewId, float height, int units) {}

  public void setViewLayoutWidth(int viewId, float width, int units) {}

  public void setViewOutlinePreferredRadius(int viewId, float radius, int units) {}

  public void setViewPadding(int viewId, int left, int top, int right, int bottom) {}
}
