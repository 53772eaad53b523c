package androidx.work;

import android.content.Context;
import java.util.ArrayList;
import java.util.HashSet;
import java.util.List;
import java.util.Set;

public class WorkManager {
  private static final WorkManager ONLY = new WorkManager();

  public final List<WorkRequest> enqueued = new ArrayList<>();
  private final Set<String> names = new HashSet<>();

  public static WorkManager getInstance(Context context) {
    return ONLY;
  }

  public void enqueue(WorkRequest request) {
    enqueued.add(request);
  }

  public void enqueueUniquePeriodicWork(String name, ExistingPeriodicWorkPolicy policy, PeriodicWorkRequest request) {
    if (names.add(name)) enqueue(request);
  }
}
