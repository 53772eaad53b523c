package androidx.work;

import android.content.Context;
import java.util.ArrayList;
import java.util.HashSet;
import java.util.List;
import java.util.Set;

public class WorkManager {
  private static final WorkManager ONLY = new WorkManager();

  /** All that was begun, also what was begun anew since. */
  public final List<PeriodicWorkRequest> enqueued = new ArrayList<>();
  private final Set<String> names = new HashSet<>();

  public static WorkManager getInstance(Context context) {
    return ONLY;
  }

  public void enqueueUniquePeriodicWork(String name, ExistingPeriodicWorkPolicy policy, PeriodicWorkRequest request) {
    if (names.add(name) || policy != ExistingPeriodicWorkPolicy.KEEP) enqueued.add(request);
  }
}
