package androidx.work;

/** Work that the phone does later. */
public abstract class WorkRequest {
  final String when;
  final Data input;

  WorkRequest(String when, Data input) {
    this.when = when;
    this.input = input;
  }

  @Override
  public String toString() {
    return when + ": " + input.getString("widgetAction");
  }
}
