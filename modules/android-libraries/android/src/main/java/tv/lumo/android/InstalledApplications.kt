package tv.lumo.android

import android.content.Context
import android.content.Intent
import android.content.pm.ApplicationInfo
import android.content.pm.ResolveInfo
import android.graphics.Bitmap
import android.graphics.Canvas
import android.graphics.drawable.Drawable
import android.os.Build
import android.util.Base64
import java.io.ByteArrayOutputStream
import org.json.JSONArray
import org.json.JSONObject

/** The launchable applications, as JSON. Rendering their icons is slow: don't call this on the main thread. */
internal class InstalledApplications(private val context: Context) {
  private val packages = context.packageManager

  fun all(): String = describe(findStartable())

  fun downloadedApps(): String = describe(findStartable().filter { isDownloaded(it) && !isGame(it) })

  fun downloadedGames(): String = describe(findStartable().filter { isDownloaded(it) && isGame(it) })

  /** One activity for each application, its television one where it has both. */
  private fun findStartable(): List<ResolveInfo> =
    listOf(Intent.CATEGORY_LEANBACK_LAUNCHER, Intent.CATEGORY_LAUNCHER)
      .flatMap { packages.queryIntentActivities(Intent(Intent.ACTION_MAIN).addCategory(it), 0) }
      .filter { it.activityInfo.packageName != context.packageName }
      .distinctBy { it.activityInfo.packageName }

  private fun isDownloaded(found: ResolveInfo): Boolean =
    found.activityInfo.applicationInfo.flags and ApplicationInfo.FLAG_SYSTEM == 0

  @Suppress("DEPRECATION") // Older games only have the flag.
  private fun isGame(found: ResolveInfo): Boolean {
    val application = found.activityInfo.applicationInfo
    return application.flags and ApplicationInfo.FLAG_IS_GAME != 0 ||
      (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O && application.category == ApplicationInfo.CATEGORY_GAME)
  }

  private fun describe(applications: List<ResolveInfo>): String {
    val list = JSONArray()
    for (found in applications) {
      val activity = found.activityInfo
      list.put(
        JSONObject()
          .put("packageName", activity.packageName)
          .put("activityName", activity.name)
          .put("label", found.loadLabel(packages).toString())
          .put("icon", encode(activity.loadBanner(packages) ?: found.loadIcon(packages)))
      )
    }
    return list.toString()
  }

  private fun encode(picture: Drawable): String {
    val width = picture.intrinsicWidth.coerceIn(1, MAX_PICTURE_WIDTH)
    val height = (width * picture.intrinsicHeight / picture.intrinsicWidth.coerceAtLeast(1)).coerceAtLeast(1)
    val bitmap = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
    picture.setBounds(0, 0, width, height)
    picture.draw(Canvas(bitmap))
    val png = ByteArrayOutputStream()
    bitmap.compress(Bitmap.CompressFormat.PNG, 100, png)
    bitmap.recycle()
    return Base64.encodeToString(png.toByteArray(), Base64.NO_WRAP)
  }

  private companion object {
    const val MAX_PICTURE_WIDTH = 320
  }
}
