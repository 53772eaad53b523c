package android.content;

import android.net.Uri;
import android.os.Bundle;
import org.jetbrains.annotations.Nullable;

public class Intent {
  public static final int FLAG_ACTIVITY_NEW_TASK = 0x10000000;

  private final @Nullable Uri data;
  private final Bundle extras = new Bundle();
  private @Nullable ComponentName component;

  public Intent(Context packageContext, Class<?> cls) {
    data = null;
  }

  public Intent(String action) {
    data = null;
  }

  public Intent addFlags(int flags) {
    return this;
  }

  public Intent(String action, Uri uri) {
    data = uri;
  }

  public @Nullable Uri getData() {
    return data;
  }

  public Intent putExtra(String name, @Nullable Bundle value) {
    extras.putBundle(name, value);
    return this;
  }

  public Intent putExtra(String name, int[] value) {
    extras.putIntArray(name, value);
    return this;
  }

  public @Nullable int[] getIntArrayExtra(String name) {
    return extras.getIntArray(name);
  }

  public Intent setComponent(@Nullable ComponentName component) {
    this.component = component;
    return this;
  }

  public @Nullable ComponentName getComponent() {
    return component;
  }

  public @Nullable Bundle getBundleExtra(String name) {
    return extras.getBundle(name);
  }
}
