package android.net;

import java.util.Arrays;
import java.util.List;

public class Uri {
  private final String path;

  private Uri(String path) {
    this.path = path;
  }

  /** Of the path alone. */
  public static Uri parse(String path) {
    return new Uri(path);
  }

  public List<String> getPathSegments() {
    return Arrays.asList(path.split("/"));
  }
}
