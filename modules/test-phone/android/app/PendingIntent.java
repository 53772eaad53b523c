package android.app;

import android.content.Context;
import android.content.Intent;
import java.util.HashMap;
import java.util.List;
import java.util.Map;

/** What another app may send in this one's name. The phone has one for each number, action, address and receiver. */
public final class PendingIntent {
  public static final int FLAG_MUTABLE = 33554432;
  public static final int FLAG_IMMUTABLE = 67108864;
  public static final int FLAG_UPDATE_CURRENT = 134217728;
  public static final int FLAG_CANCEL_CURRENT = 268435456;

  private static final Map<Object, PendingIntent> ALL = new HashMap<>();

  private final Context context;
  private final Intent intent;
  private boolean isCancelled;

  PendingIntent(Context context, Intent intent) {
    this.context = context;
    this.intent = intent;
  }

  public static PendingIntent getBroadcast(Context context, int requestCode, Intent intent, int flags) {
    Object key = List.of(requestCode, intent.filter());
    PendingIntent current = ALL.get(key);
    if (current != null && (flags & FLAG_CANCEL_CURRENT) == 0) {
      if ((flags & FLAG_UPDATE_CURRENT) != 0) current.intent.replaceExtras(intent);
      return current;
    }
    if (current != null) current.isCancelled = true;
    ALL.put(key, new PendingIntent(context, intent));
    return ALL.get(key);
  }

  /** The phone says nothing of a cancelled one. */
  public void send() {
    if (!isCancelled) context.sendBroadcast(intent);
  }
}
