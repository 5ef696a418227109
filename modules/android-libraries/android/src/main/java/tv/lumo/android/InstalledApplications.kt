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
import android.util.Log
import java.io.ByteArrayOutputStream
import org.json.JSONArray
import org.json.JSONObject

/**
 * The launchable applications, as JSON. Drawing their icons is slow: call this neither on the main thread nor on Expo's
 * queue, where the native calls of all modules wait for each other.
 */
internal class InstalledApplications(private val context: Context) {
  private val packages = context.packageManager

  /** One activity for each application, its television one where it has both. */
  private val startable by lazy {
    (find(Intent.CATEGORY_LEANBACK_LAUNCHER) + find(Intent.CATEGORY_LAUNCHER))
      .filter { it.activityInfo.packageName != context.packageName }
      .distinctBy { it.activityInfo.packageName }
  }
  private val descriptions = mutableMapOf<ResolveInfo, JSONObject>()

  fun all(): String = describe(startable)

  fun downloadedApps(): String = describe(startable.filter { isDownloaded(it) && !isGame(it) })

  fun downloadedGames(): String = describe(startable.filter { isDownloaded(it) && isGame(it) })

  /**
   * The intent with which the system's own launcher starts an application. Any other one would open a second copy of its
   * first page above the one that the viewer left.
   */
  fun createStartIntent(packageName: String, activityName: String): Intent {
    val onTelevision = find(Intent.CATEGORY_LEANBACK_LAUNCHER, packageName)
    val category =
      if (onTelevision.any { it.activityInfo.name == activityName }) Intent.CATEGORY_LEANBACK_LAUNCHER
      else Intent.CATEGORY_LAUNCHER
    return Intent(Intent.ACTION_MAIN)
      .addCategory(category)
      .setClassName(packageName, activityName)
      .addFlags(Intent.FLAG_ACTIVITY_RESET_TASK_IF_NEEDED)
  }

  private fun find(category: String, packageName: String? = null): List<ResolveInfo> =
    packages.queryIntentActivities(Intent(Intent.ACTION_MAIN).addCategory(category).setPackage(packageName), 0)

  private fun isDownloaded(found: ResolveInfo): Boolean =
    found.activityInfo.applicationInfo.flags and ApplicationInfo.FLAG_SYSTEM == 0

  @Suppress("DEPRECATION") // Older games only have the flag.
  private fun isGame(found: ResolveInfo): Boolean {
    val application = found.activityInfo.applicationInfo
    return application.flags and ApplicationInfo.FLAG_IS_GAME != 0 ||
      (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O && application.category == ApplicationInfo.CATEGORY_GAME)
  }

  private fun describe(applications: List<ResolveInfo>): String =
    JSONArray(applications.map { descriptions.getOrPut(it) { describe(it) } }).toString()

  private fun describe(found: ResolveInfo): JSONObject {
    val activity = found.activityInfo
    return JSONObject()
      .put("packageName", activity.packageName)
      .put("activityName", activity.name)
      .put("label", found.loadLabel(packages).toString())
      .put("icon", draw(found) { activity.loadBanner(packages) } ?: draw(found) { found.loadIcon(packages) } ?: "")
  }

  /** Null for a picture that is missing or can't be drawn. */
  private fun draw(found: ResolveInfo, load: () -> Drawable?): String? = try {
    load()?.let(::encode)
  } catch (error: Throwable) {
    // Other applications supply it. One that is too large ends in an OutOfMemoryError, which is no Exception.
    Log.w("InstalledApplications", "No picture of ${found.activityInfo.packageName}", error)
    null
  }

  private fun encode(picture: Drawable): String {
    val (width, height) = fit(picture.intrinsicWidth, picture.intrinsicHeight)
    val bitmap = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
    picture.setBounds(0, 0, width, height)
    picture.draw(Canvas(bitmap))
    val png = ByteArrayOutputStream()
    bitmap.compress(Bitmap.CompressFormat.PNG, 100, png)
    bitmap.recycle()
    return Base64.encodeToString(png.toByteArray(), Base64.NO_WRAP)
  }

  /** Colours and some layered icons have no size of their own. */
  private fun fit(width: Int, height: Int): Pair<Int, Int> {
    if (width <= 0 || height <= 0) return MAX_PICTURE_SIZE to MAX_PICTURE_SIZE
    val scale = minOf(1f, MAX_PICTURE_SIZE / maxOf(width, height).toFloat())
    return maxOf(1, (width * scale).toInt()) to maxOf(1, (height * scale).toInt())
  }

  private companion object {
    const val MAX_PICTURE_SIZE = 320
  }
}
