package android.app.usage;

import java.util.ArrayList;
import java.util.List;

public class UsageStatsManager {
  private final List<UsageEvents.Event> events = new ArrayList<>();

  public void add(long time, int type, String app) {
    UsageEvents.Event event = new UsageEvents.Event();
    event.time = time;
    event.type = type;
    event.app = app;
    events.add(event);
  }

  public UsageEvents queryEvents(long beginTime, long endTime) {
    return new UsageEvents(events.stream().filter(event -> event.time >= beginTime && event.time < endTime).toList());
  }
}
