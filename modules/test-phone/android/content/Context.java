package android.content;

import android.app.AlarmManager;
import android.app.AppOpsManager;
import android.app.NotificationManager;
import android.app.usage.UsageStatsManager;
import android.content.pm.ApplicationInfo;
import android.content.pm.PackageManager;
import android.media.AudioManager;
import android.widget.RemoteViews;
import java.io.File;
import java.io.IOException;
import java.io.UncheckedIOException;
import java.nio.file.Files;
import java.util.ArrayList;
import java.util.List;
import java.util.Map;
import java.util.TreeMap;
import org.jetbrains.annotations.Nullable;

public class Context {
  public static final int MODE_PRIVATE = 0;
  public static final String ALARM_SERVICE = "alarm";
  public static final String AUDIO_SERVICE = "audio";
  public static final String NOTIFICATION_SERVICE = "notification";
  public static final String APP_OPS_SERVICE = "appops";
  public static final String USAGE_STATS_SERVICE = "usagestats";

  public final AlarmManager alarms = new AlarmManager();
  public final AudioManager audio = new AudioManager();
  public final NotificationManager notifications = new NotificationManager();
  public final UsageStatsManager usage = new UsageStatsManager();
  public final List<Intent> sent = new ArrayList<>();
  /** The widgets, by their id, as last drawn. */
  public final Map<Integer, RemoteViews> homeScreen = new TreeMap<>();
  private final SharedPreferences preferences = new SharedPreferences();
  private @Nullable File files;

  public Object getSystemService(String name) {
    return switch (name) {
      case ALARM_SERVICE -> alarms;
      case AUDIO_SERVICE -> audio;
      case APP_OPS_SERVICE -> new AppOpsManager();
      case USAGE_STATS_SERVICE -> usage;
      default -> notifications;
    };
  }

  public String getPackageName() {
    return "com.veltari.app";
  }

  public void sendBroadcast(Intent intent) {
    sent.add(intent);
  }

  public void startActivity(Intent intent) {}

  public PackageManager getPackageManager() {
    return new PackageManager();
  }

  public ApplicationInfo getApplicationInfo() {
    return new ApplicationInfo();
  }

  public File getFilesDir() {
    try {
      if (files == null) files = Files.createTempDirectory("files").toFile();
      return files;
    } catch (IOException error) {
      throw new UncheckedIOException(error);
    }
  }

  public SharedPreferences getSharedPreferences(String name, int mode) {
    return preferences;
  }
}
