package android.app;

import android.content.Context;
import android.content.Intent;
import android.os.Bundle;
import org.jetbrains.annotations.Nullable;

public class Activity extends Context {
  public boolean isFinished;
  private boolean isOpen;
  public @Nullable AlertDialog dialog;
  private Intent intent = new Intent(this, Activity.class);

  public Intent getIntent() {
    return intent;
  }

  protected void onCreate(@Nullable Bundle savedInstanceState) {}

  protected void onNewIntent(Intent intent) {}

  /** Opens it as the phone does one that is to be on top only once. */
  public void open(Intent intent) {
    if (isOpen) {
      onNewIntent(intent);
      return;
    }
    isOpen = true;
    this.intent = intent;
    onCreate(null);
  }

  public void finish() {
    isFinished = true;
  }
}
