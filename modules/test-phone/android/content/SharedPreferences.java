package android.content;

import java.util.HashMap;
import java.util.Map;
import org.jetbrains.annotations.Nullable;

public class SharedPreferences {
  private final Map<String, Object> values = new HashMap<>();

  public @Nullable String getString(String key, @Nullable String defValue) {
    return (String) values.getOrDefault(key, defValue);
  }

  public int getInt(String key, int defValue) {
    return (Integer) values.getOrDefault(key, defValue);
  }

  public long getLong(String key, long defValue) {
    return (Long) values.getOrDefault(key, defValue);
  }

  public boolean contains(String key) {
    return values.containsKey(key);
  }

  public Editor edit() {
    return new Editor();
  }

  public class Editor {
    private final Map<String, Object> changes = new HashMap<>();

    public Editor putString(String key, @Nullable String value) {
      return put(key, value);
    }

    public Editor putInt(String key, int value) {
      return put(key, value);
    }

    public Editor putLong(String key, long value) {
      return put(key, value);
    }

    public Editor remove(String key) {
      return put(key, null);
    }

    public void apply() {
      changes.forEach((key, value) -> {
        if (value == null) values.remove(key);
        else values.put(key, value);
      });
    }

    public boolean commit() {
      apply();
      return true;
    }

    private Editor put(String key, Object value) {
      changes.put(key, value);
      return this;
    }
  }
}
