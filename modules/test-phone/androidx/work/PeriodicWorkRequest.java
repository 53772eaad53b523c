package androidx.work;

import java.util.concurrent.TimeUnit;

public class PeriodicWorkRequest extends WorkRequest {
  private PeriodicWorkRequest(String when, Data input) {
    super(when, input);
  }

  public static class Builder {
    private final String when;
    private Data input = new Data();

    public Builder(Class<? extends ListenableWorker> worker, long interval, TimeUnit unit) {
      when = "every " + interval + " " + unit;
    }

    public Builder setInputData(Data data) {
      input = data;
      return this;
    }

    public PeriodicWorkRequest build() {
      return new PeriodicWorkRequest(when, input);
    }
  }
}
