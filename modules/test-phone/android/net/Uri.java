package android.net;

import java.util.Arrays;
import java.util.List;

/** Of the path alone. */
public record Uri(String path) {
  public static Uri parse(String path) {
    return new Uri(path);
  }

  public List<String> getPathSegments() {
    return Arrays.asList(path.split("/"));
  }
}
