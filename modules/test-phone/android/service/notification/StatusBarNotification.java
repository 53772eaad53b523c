package android.service.notification;

public class StatusBarNotification {
  private final String tag;
  private final int id;
  private final long postTime;

  public StatusBarNotification(String tag, int id, long postTime) {
    this.tag = tag;
    this.id = id;
    this.postTime = postTime;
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
