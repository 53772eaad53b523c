package androidx.work;

import java.util.HashMap;
import java.util.Map;
import org.jetbrains.annotations.Nullable;

public class Data {
  private final Map<String, String> values = new HashMap<>();

  public @Nullable String getString(String name) {
    return values.get(name);
  }

  public static class Builder {
    private final Data data = new Data();

    public Builder putString(String name, @Nullable String value) {
      data.values.put(name, value);
      return this;
    }

    public Data build() {
      return data;
    }
  }
}
