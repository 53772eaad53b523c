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

  public String getLastPathSegment() {
    return path.substring(path.lastIndexOf("/") + 1);
  }

  public static class Builder {
    private String path = "";

    public Builder scheme(String scheme) {
      return this;
    }

    public Builder authority(String authority) {
      return this;
    }

    public Builder appendPath(String newSegment) {
      path += "/" + newSegment;
      return this;
    }

    public Uri build() {
      return new Uri(path);
    }
  }
}
