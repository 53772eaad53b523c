package android.content;

import android.database.Cursor;
import android.net.Uri;
import android.os.ParcelFileDescriptor;
import java.io.FileNotFoundException;

/** What other apps may ask of ours. */
public abstract class ContentProvider {
  private Context context;

  public void attachInfo(Context context) {
    this.context = context;
  }

  public Context getContext() {
    return context;
  }

  public abstract boolean onCreate();

  public abstract ParcelFileDescriptor openFile(Uri uri, String mode) throws FileNotFoundException;

  public abstract Cursor query(Uri uri, String[] projection, String selection, String[] selectionArgs, String sortOrder);

  public abstract String getType(Uri uri);

  public abstract Uri insert(Uri uri, ContentValues values);

  public abstract int delete(Uri uri, String selection, String[] selectionArgs);

  public abstract int update(Uri uri, ContentValues values, String selection, String[] selectionArgs);
}
