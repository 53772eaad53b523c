package android.app;

import android.content.Context;
import android.content.DialogInterface;
import org.jetbrains.annotations.Nullable;

public class AlertDialog implements DialogInterface {
  public @Nullable CharSequence title;
  public @Nullable CharSequence message;
  private @Nullable DialogInterface.OnClickListener onPositive;

  public void dismiss() {}

  public void pressPositive() {
    onPositive.onClick(this, -1);
  }

  public static class Builder {
    private final AlertDialog dialog = new AlertDialog();
    private final Context context;

    public Builder(Context context, int themeResId) {
      this.context = context;
    }

    public Builder setTitle(@Nullable CharSequence title) {
      dialog.title = title;
      return this;
    }

    public Builder setMessage(@Nullable CharSequence message) {
      dialog.message = message;
      return this;
    }

    public Builder setCancelable(boolean cancelable) {
      return this;
    }

    public Builder setPositiveButton(int textId, @Nullable DialogInterface.OnClickListener listener) {
      dialog.onPositive = listener;
      return this;
    }

    public AlertDialog show() {
      ((Activity) context).dialog = dialog;
      return dialog;
    }
  }
}
