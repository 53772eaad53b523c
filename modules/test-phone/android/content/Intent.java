package android.content;

import android.net.Uri;
import android.os.Bundle;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import org.jetbrains.annotations.Nullable;

public class Intent {
  public static final int FLAG_ACTIVITY_NEW_TASK = 0x10000000;
  public static final int URI_INTENT_SCHEME = 1;

  private @Nullable String action;
  private @Nullable Uri data;
  private Bundle extras = new Bundle();
  private @Nullable ComponentName component;

  public Intent(Context packageContext, Class<?> cls) {
    component = new ComponentName(packageContext, cls.getName());
  }

  public Intent(String action) {
    this.action = action;
  }

  public Intent(String action, Uri uri) {
    this.action = action;
    data = uri;
  }

  /** All by which the phone tells one from another: what it carries isn't part of it. */
  public List<?> filter() {
    return Arrays.asList(action, data, component == null ? null : component.getClassName());
  }

  public Intent addFlags(int flags) {
    return this;
  }

  public Intent setAction(@Nullable String action) {
    this.action = action;
    return this;
  }

  public Intent setData(@Nullable Uri data) {
    this.data = data;
    return this;
  }

  public @Nullable Uri getData() {
    return data;
  }

  public String toUri(int flags) {
    return "intent:";
  }

  public Intent putExtra(String name, @Nullable Bundle value) {
    extras.putBundle(name, value);
    return this;
  }

  public Intent putExtra(String name, @Nullable String value) {
    extras.putString(name, value);
    return this;
  }

  public Intent putExtra(String name, int value) {
    extras.putInt(name, value);
    return this;
  }

  public Intent putExtra(String name, double value) {
    extras.putDouble(name, value);
    return this;
  }

  public Intent putExtra(String name, int[] value) {
    extras.putIntArray(name, value);
    return this;
  }

  public Intent putParcelableArrayListExtra(String name, ArrayList<Bundle> value) {
    extras.putParcelableArrayList(name, value);
    return this;
  }

  public Intent replaceExtras(Intent source) {
    extras = source.extras;
    return this;
  }

  public int getIntExtra(String name, int defaultValue) {
    return extras.getInt(name, defaultValue);
  }

  public @Nullable String getStringExtra(String name) {
    return extras.getString(name);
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
