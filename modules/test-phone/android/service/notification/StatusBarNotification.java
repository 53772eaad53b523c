package android.service.notification;

import android.app.Notification;

public class StatusBarNotification {
  private final String tag;
  private final int id;
  private final long postTime;
  private Notification notification = new Notification();

  public StatusBarNotification(String tag, int id, long postTime) {
    this.tag = tag;
    this.id = id;
    this.postTime = postTime;
  }

  public StatusBarNotification(String tag, int id, Notification notification) {
    this(tag, id, 0);
    this.notification = notification;
  }

  public Notification getNotification() {
    return notification;
  }

  public String getTag() {
    return tag;
  }

  public int getId() {
    return id;
  }

  public long getPostTime() {
    return postTime;
  }
}
