package android.app;

public class AlarmManager {
  public static final int RTC_WAKEUP = 0;
  public static final int RTC = 1;

  public boolean allowsExact = true;
  public Long next;

  public boolean canScheduleExactAlarms() {
    return allowsExact;
  }

  public void setExactAndAllowWhileIdle(int type, long triggerAtMillis, PendingIntent operation) {
    if (!allowsExact) throw new SecurityException("no right to exact alarms");
    next = triggerAtMillis;
  }

  public void setAndAllowWhileIdle(int type, long triggerAtMillis, PendingIntent operation) {
    next = triggerAtMillis;
  }

  public void setExact(int type, long triggerAtMillis, PendingIntent operation) {
    setExactAndAllowWhileIdle(type, triggerAtMillis, operation);
  }

  public void setWindow(int type, long windowStartMillis, long windowLengthMillis, PendingIntent operation) {
    next = windowStartMillis + windowLengthMillis;
  }

  public void cancel(PendingIntent operation) {
    next = null;
  }
}
