package android.content;

import android.app.AlarmManager;
import android.app.NotificationManager;
import android.content.pm.ApplicationInfo;
import android.content.pm.PackageManager;
import android.media.AudioManager;

public class Context {
  public static final int MODE_PRIVATE = 0;
  public static final String ALARM_SERVICE = "alarm";
  public static final String AUDIO_SERVICE = "audio";
  public static final String NOTIFICATION_SERVICE = "notification";

  public final AlarmManager alarms = new AlarmManager();
  public final AudioManager audio = new AudioManager();
  public final NotificationManager notifications = new NotificationManager();
  private final SharedPreferences preferences = new SharedPreferences();

  public Object getSystemService(String name) {
    return name.equals(ALARM_SERVICE) ? alarms : name.equals(AUDIO_SERVICE) ? audio : notifications;
  }

  public PackageManager getPackageManager() {
    return new PackageManager();
  }

  public ApplicationInfo getApplicationInfo() {
    return new ApplicationInfo();
  }

  public SharedPreferences getSharedPreferences(String name, int mode) {
    return preferences;
  }
}
