package android.os;

import java.util.HashMap;
import java.util.Map;
import org.jetbrains.annotations.Nullable;

public class Bundle {
  private final Map<String, Object> values = new HashMap<>();

  public void putString(String key, @Nullable String value) {
    values.put(key, value);
  }

  public void putDouble(String key, double value) {
    values.put(key, value);
  }

  /** Zero for whatever isn't one. */
  public double getDouble(String key) {
    return values.get(key) instanceof Double value ? value : 0;
  }

  public void putBundle(String key, @Nullable Bundle value) {
    values.put(key, value);
  }

  public void putIntArray(String key, @Nullable int[] value) {
    values.put(key, value);
  }

  public @Nullable int[] getIntArray(String key) {
    return (int[]) values.get(key);
  }

  public @Nullable String getString(String key) {
    return (String) values.get(key);
  }

  public @Nullable Bundle getBundle(String key) {
    return (Bundle) values.get(key);
  }
}
