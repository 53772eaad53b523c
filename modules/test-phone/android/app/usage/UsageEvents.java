package android.app.usage;

import java.util.Iterator;
import java.util.List;
import org.jetbrains.annotations.Nullable;

public class UsageEvents {
  private final Iterator<Event> events;

  UsageEvents(List<Event> events) {
    this.events = events.iterator();
  }

  public boolean getNextEvent(Event into) {
    if (!events.hasNext()) return false;
    Event next = events.next();
    into.time = next.time;
    into.type = next.type;
    into.app = next.app;
    return true;
  }

  public static class Event {
    public static final int ACTIVITY_RESUMED = 1;
    public static final int ACTIVITY_PAUSED = 2;
    public static final int ACTIVITY_STOPPED = 23;
    public static final int DEVICE_SHUTDOWN = 26;

    long time;
    int type;
    @Nullable String app;

    public long getTimeStamp() {
      return time;
    }

    public int getEventType() {
      return type;
    }

    public @Nullable String getPackageName() {
      return app;
    }

    public @Nullable String getClassName() {
      return "Main";
    }
  }
}
