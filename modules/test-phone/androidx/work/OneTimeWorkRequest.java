package androidx.work;

public class OneTimeWorkRequest extends WorkRequest {
  private OneTimeWorkRequest(String when, Data input) {
    super(when, input);
  }

  public static class Builder {
    private final String when;
    private Data input = new Data();

    public Builder(Class<? extends ListenableWorker> worker) {
      when = "once";
    }

    public Builder setInputData(Data data) {
      input = data;
      return this;
    }

    public OneTimeWorkRequest build() {
      return new OneTimeWorkRequest(when, input);
    }
  }
}
