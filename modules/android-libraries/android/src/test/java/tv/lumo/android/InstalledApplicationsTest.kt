package tv.lumo.android

import android.content.ComponentName
import android.content.Intent
import android.content.IntentFilter
import android.graphics.BitmapFactory
import android.graphics.Canvas
import android.graphics.Color
import android.graphics.drawable.ColorDrawable
import android.graphics.drawable.Drawable
import android.util.Base64
import org.json.JSONArray
import org.json.JSONObject
import org.junit.Assert.assertEquals
import org.junit.Test
import org.junit.runner.RunWith
import org.robolectric.RobolectricTestRunner
import org.robolectric.RuntimeEnvironment
import org.robolectric.Shadows.shadowOf
import tv.lumo.testing.LoadedModule

@RunWith(RobolectricTestRunner::class)
class InstalledApplicationsTest {
  private val application = RuntimeEnvironment.getApplication()
  private val packages = shadowOf(application.packageManager)
  private val library = LoadedModule(QelAndroidLibrary())

  private fun install(name: String, icon: Drawable, vararg categories: String) {
    val activity = ComponentName(name, "$name.Main")
    packages.addActivityIfNotPresent(activity).icon = 1
    packages.addDrawableResolution(name, 1, icon)
    for (category in categories) {
      packages.addIntentFilterForActivity(activity, IntentFilter(Intent.ACTION_MAIN).apply { addCategory(category) })
    }
  }

  private class Broken(private val error: Throwable) : ColorDrawable(Color.RED) {
    override fun draw(canvas: Canvas) = throw error
  }

  @Test
  fun `an icon that can't be drawn costs no application`() {
    install("tv.fine", ColorDrawable(Color.BLUE), Intent.CATEGORY_LAUNCHER)
    install("tv.broken", Broken(IllegalArgumentException()), Intent.CATEGORY_LAUNCHER)
    install("tv.huge", Broken(OutOfMemoryError()), Intent.CATEGORY_LEANBACK_LAUNCHER)

    val list = JSONArray(library.call("getInstalledApps") as String)
    val icons = List(list.length(), list::getJSONObject).associate { it.getString("packageName") to it.getString("icon") }
    assertEquals(setOf("tv.fine", "tv.broken", "tv.huge"), icons.keys)
    assertEquals("", icons["tv.broken"])
    val png = Base64.decode(icons["tv.fine"], Base64.DEFAULT)
    assertEquals(320, BitmapFactory.decodeByteArray(png, 0, png.size).width)
  }

  @Test
  fun `returns to a running application as the system's launcher does`() {
    val icon = ColorDrawable(Color.BLUE)
    install("tv.phone", icon, Intent.CATEGORY_LAUNCHER)
    install("tv.both", icon, Intent.CATEGORY_LAUNCHER, Intent.CATEGORY_LEANBACK_LAUNCHER)
    for ((name, category) in listOf(
      "tv.phone" to Intent.CATEGORY_LAUNCHER,
      "tv.both" to Intent.CATEGORY_LEANBACK_LAUNCHER
    )) {
      library.call("openApp", name, "$name.Main")
      val started = shadowOf(application).nextStartedActivity
      assertEquals(ComponentName(name, "$name.Main"), started.component)
      assertEquals(setOf(category), started.categories)
      assertEquals(Intent.FLAG_ACTIVITY_NEW_TASK or Intent.FLAG_ACTIVITY_RESET_TASK_IF_NEEDED, started.flags)
    }
  }
}
