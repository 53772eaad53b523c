package android.os;

import java.util.ArrayList;
import java.util.HashMap;
import java.util.Map;
import org.jetbrains.annotations.Nullable;

public class Bundle {
  private final Map<String, Object> values = new HashMap<>();

  public void putString(String key, @Nullable String value) {
    values.put(key, value);
  }

  public void putInt(String key, int value) {
    values.put(key, value);
  }

  public void putFloat(String key, float value) {
    values.put(key, value);
  }

  public void putDouble(String key, double value) {
    values.put(key, value);
  }

  public void putBundle(String key, @Nullable Bundle value) {
    values.put(key, value);
  }

  public void putIntArray(String key, @Nullable int[] value) {
    values.put(key, value);
  }

  public void putParcelableArrayList(String key, @Nullable ArrayList<Bundle> value) {
    values.put(key, value);
  }

  public @Nullable String getString(String key) {
    return (String) values.get(key);
  }

  public int getInt(String key, int defaultValue) {
    return values.get(key) instanceof Integer value ? value : defaultValue;
  }

  /** Zero for whatever isn't one. */
  public double getDouble(String key) {
    return values.get(key) instanceof Double value ? value : 0;
  }

  public @Nullable Bundle getBundle(String key) {
    return (Bundle) values.get(key);
  }

  public @Nullable int[] getIntArray(String key) {
    return (int[]) values.get(key);
  }
}
