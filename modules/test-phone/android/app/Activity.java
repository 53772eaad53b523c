package android.app;

import android.content.Context;
import android.content.Intent;
import android.os.Bundle;
import org.jetbrains.annotations.Nullable;

public class Activity extends Context {
  public boolean isFinished;
  public @Nullable AlertDialog dialog;
  private Intent intent = new Intent(this, Activity.class);

  public Intent getIntent() {
    return intent;
  }

  protected void onCreate(@Nullable Bundle savedInstanceState) {}

  /** Opens it as the phone does. */
  public void open(Intent intent) {
    this.intent = intent;
    onCreate(null);
  }

  public void finish() {
    isFinished = true;
  }
}
