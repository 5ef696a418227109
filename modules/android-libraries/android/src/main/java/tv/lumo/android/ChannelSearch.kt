package tv.lumo.android

import android.content.ComponentName
import android.content.Context
import android.content.Intent
import android.content.pm.PackageManager
import android.database.Cursor
import android.media.tv.TvContract
import android.net.Uri
import android.os.Build
import java.util.concurrent.ConcurrentHashMap
import org.json.JSONArray
import org.json.JSONObject

/** The programmes that other applications recommend on the box's home screen. */
internal class ChannelSearch(private val context: Context) {
  /** The publishing application of each programme, by intent URI. */
  private val publishers = ConcurrentHashMap<String, String>()

  /** Finds the programmes of the channels whose publisher and name contain the phrases. */
  fun search(packagePhrase: String, searchPhrase: String): String {
    val programs = JSONArray()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) {
      val columns = arrayOf(
        TvContract.Channels._ID,
        TvContract.Channels.COLUMN_PACKAGE_NAME,
        TvContract.Channels.COLUMN_DISPLAY_NAME
      )
      read(TvContract.Channels.CONTENT_URI, columns) { channel ->
        val publisher = channel.getString(1) ?: ""
        val name = channel.getString(2) ?: ""
        if (publisher.contains(packagePhrase, true) && name.contains(searchPhrase, true)) {
          addPrograms(channel.getLong(0), publisher, programs)
        }
      }
    }
    return JSONObject().put("programs", programs).toString()
  }

  private fun addPrograms(channelId: Long, publisher: String, programs: JSONArray) {
    val columns = arrayOf(
      TvContract.PreviewPrograms.COLUMN_TITLE,
      TvContract.PreviewPrograms.COLUMN_POSTER_ART_URI,
      TvContract.PreviewPrograms.COLUMN_INTENT_URI
    )
    read(TvContract.buildPreviewProgramsUriForChannel(channelId), columns) { program ->
      val intentUri = program.getString(2)
      if (intentUri != null) {
        publishers[intentUri] = publisher
        programs.put(
          JSONObject()
            .put("title", program.getString(0))
            .put("poster_art_uri", program.getString(1))
            .put("intent_uri", intentUri)
        )
      }
    }
  }

  /**
   * Starts a programme that a search has found, and only within the application that published it: with the
   * launcher's own rights, a free intent could open what is closed to everybody else.
   */
  fun open(intentUri: String) {
    val publisher = publishers[intentUri] ?: return
    val intent = try {
      Intent.parseUri(intentUri, Intent.URI_INTENT_SCHEME)
    } catch (error: Exception) {
      // Another application wrote it: a bad number in it fails in its own way.
      return
    }
    if (!isOpenToAll(intent.component, publisher)) {
      if (intent.action != Intent.ACTION_VIEW) return
      intent.component = null
    }
    intent.selector = null
    intent.setPackage(publisher)
    intent.flags = 0
    context.startSafely(intent)
  }

  /** Most programmes name the activity that plays them. It must be one that any application could start. */
  private fun isOpenToAll(activity: ComponentName?, publisher: String): Boolean {
    if (activity == null || activity.packageName != publisher) return false
    return try {
      val info = context.packageManager.getActivityInfo(activity, 0)
      info.exported && info.permission == null
    } catch (error: PackageManager.NameNotFoundException) {
      false
    }
  }

  private fun read(address: Uri, columns: Array<String>, onRow: (Cursor) -> Unit) {
    context.contentResolver.query(address, columns, null, null, null)?.use { rows ->
      while (rows.moveToNext()) onRow(rows)
    }
  }
}
