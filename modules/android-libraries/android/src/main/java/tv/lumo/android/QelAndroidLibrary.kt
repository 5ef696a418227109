package tv.lumo.android

import android.content.ActivityNotFoundException
import android.content.ComponentName
import android.content.Context
import android.content.Intent
import android.util.Log
import com.facebook.react.bridge.ReactContext
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val EVENT_KEY = "EventKey"

class QelAndroidLibrary : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val reactContext: ReactContext?
    get() = appContext.reactContext as? ReactContext

  private val keys = KeyRouter { event ->
    sendEvent(EVENT_KEY, mapOf("key" to event.keyCode, "action" to event.action))
  }

  override fun definition() = ModuleDefinition {
    Name("QelAndroidLibrary")
    Events(EVENT_KEY)

    Constant("isLauncher") { context.isHomeScreen() }

    OnCreate { reactContext?.addExtraWindowEventListener(keys) }
    OnDestroy {
      reactContext?.removeExtraWindowEventListener(keys)
      keys.stop()
    }

    OnActivityEntersForeground { routeKeys() }
    // The activity may have entered the foreground before this module was created.
    OnStartObserving(EVENT_KEY) { routeKeys() }

    Function<Unit>("enableJsHorizontalKeyEvent") { keys.isHorizontalForApp = true }
    Function<Unit>("disableJsHorizontalKeyEvent") { keys.isHorizontalForApp = false }
    Function<Unit>("enableJsVerticalKeyEvent") { keys.isVerticalForApp = true }
    Function<Unit>("disableJsVerticalKeyEvent") { keys.isVerticalForApp = false }
    Function("setDisabledNativeEventKeys") { keyCodes: List<Int> -> keys.keysForApp = keyCodes.toSet() }
    Function<Unit>("resetDisabledNativeEventKeys") { keys.keysForApp = emptySet() }

    AsyncFunction<String>("getInstalledApps") { InstalledApplications(context).all() }
      .runOnQueue(appContext.backgroundCoroutineScope)
    AsyncFunction<String>("getHighFrequencyHeartbeatData") { Heartbeat(context).highFrequencyData() }
    AsyncFunction<String>("getLowFrequencyHeartbeatData") { Heartbeat(context).lowFrequencyData() }

    Function<Unit>("hardAppRestart") { restart() }
    Function("openApp") { packageName: String, activityName: String ->
      context.startSafely(InstalledApplications(context).createStartIntent(packageName, activityName))
    }
  }

  private fun routeKeys() {
    val activity = appContext.currentActivity ?: return
    activity.runOnUiThread { activity.window?.let(keys::attachTo) }
  }

  private fun restart() {
    // In the background the activity may be gone.
    val activity = appContext.currentActivity?.componentName ?: context.findMainActivity()
    if (activity != null) context.startSafely(Intent.makeRestartActivityTask(activity))
    Runtime.getRuntime().exit(0)
  }
}

/** The launcher build is the one whose manifest offers a home screen. */
internal fun Context.isHomeScreen(): Boolean {
  val home = Intent(Intent.ACTION_MAIN).addCategory(Intent.CATEGORY_HOME).setPackage(packageName)
  return packageManager.resolveActivity(home, 0) != null
}

private fun Context.findMainActivity(): ComponentName? {
  val start = packageManager.getLeanbackLaunchIntentForPackage(packageName)
  return (start ?: packageManager.getLaunchIntentForPackage(packageName))?.component
}

/** Returns false instead of throwing if the application was uninstalled or may not be started. */
internal fun Context.startSafely(intent: Intent): Boolean = try {
  startActivity(intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
  true
} catch (error: ActivityNotFoundException) {
  Log.w("QelAndroidLibrary", "Nothing opens this", error)
  false
} catch (error: SecurityException) {
  Log.w("QelAndroidLibrary", "Not allowed to open this", error)
  false
}
