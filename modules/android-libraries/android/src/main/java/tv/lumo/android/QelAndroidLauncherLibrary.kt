package tv.lumo.android

import android.app.NotificationManager
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.content.pm.PackageManager
import android.provider.Settings
import android.util.Log
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.ConcurrentHashMap
import java.util.concurrent.Executors
import java.util.concurrent.ScheduledFuture
import java.util.concurrent.TimeUnit

private const val EVENT_NOTIFICATIONS = "EventNotificationsUpdate"
private const val EVENT_APPS_ALL = "EventAppsAll"
private const val EVENT_APPS = "EventAppsApps"
private const val EVENT_GAMES = "EventAppsGames"
private const val EVENT_BOOT = "EventBootCompleted"

/** Debounces the quick remove and add events of an update. */
private const val APPS_SETTLE_MS = 500L

/** The native module of the launcher build. */
class QelAndroidLauncherLibrary : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  /** React's own context may be gone when the module is destroyed. */
  private val application by lazy { context.applicationContext }

  private val worker = Executors.newSingleThreadScheduledExecutor()

  /** By purpose. Written from the JavaScript thread and from that of the events. */
  private val receivers: MutableMap<String, BroadcastReceiver> = ConcurrentHashMap()
  private var appsUpdate: ScheduledFuture<*>? = null
  private val channels by lazy { ChannelSearch(context) }

  override fun definition() = ModuleDefinition {
    // On Expo's own queue the native calls of all modules wait for each other.
    val background = appContext.backgroundCoroutineScope

    Name("QelAndroidLauncherLibrary")
    Events(EVENT_NOTIFICATIONS, EVENT_APPS_ALL, EVENT_APPS, EVENT_GAMES, EVENT_BOOT)

    OnStartObserving(EVENT_BOOT) {
      receive(EVENT_BOOT, IntentFilter(Intent.ACTION_BOOT_COMPLETED)) { sendEvent(EVENT_BOOT) }
    }
    OnDestroy {
      NotificationWatcher.onChange = null
      receivers.values.forEach { application.unregisterReceiver(it) }
      worker.shutdownNow()
    }

    Function<Unit>("registerAppsUpdate") { watchApplications() }
    Function<Unit>("registerNotificationsUpdate") {
      NotificationWatcher.onChange = { count, unseen ->
        sendEvent(EVENT_NOTIFICATIONS, mapOf("notificationsCount" to count, "notSeenNotificationsCount" to unseen))
      }
      NotificationWatcher.report()
    }

    AsyncFunction<Boolean>("getBootCompleted") {
      ProcessBuilder("getprop", "sys.boot_completed").start().inputStream.bufferedReader().readText().trim() == "1"
    }.runOnQueue(background)
    Function<Boolean>("openSettings") { context.startSafely(Intent(Settings.ACTION_SETTINGS)) }
    Function<Unit>("showNotificationPanel") { showNotificationPanel() }

    AsyncFunction<String>("getCategoryApps") { InstalledApplications(context).downloadedApps() }.runOnQueue(background)
    AsyncFunction<String>("getCategoryGamesApps") { InstalledApplications(context).downloadedGames() }
      .runOnQueue(background)

    AsyncFunction("channelSearch") { packagePhrase: String, searchPhrase: String ->
      channels.search(packagePhrase, searchPhrase)
    }.runOnQueue(background)
    Function("channelOpenItem") { intentUri: String -> channels.open(intentUri) }

    AsyncFunction<String>("getNotificationsList") { NotificationWatcher.describe() }
    AsyncFunction<Boolean>("checkNotificationPermission") { mayReadNotifications() }
    AsyncFunction<Boolean>("areNotificationsEnabled") {
      context.getSystemService(NotificationManager::class.java)?.areNotificationsEnabled() ?: false
    }
    AsyncFunction<Boolean>("checkEPG") { isGranted("com.android.providers.tv.permission.ACCESS_ALL_EPG_DATA") }
    AsyncFunction<Boolean>("checkPrivilegedPhoneState") { isGranted("android.permission.READ_PRIVILEGED_PHONE_STATE") }
  }

  private fun watchApplications() = receive(
    EVENT_APPS_ALL,
    IntentFilter().apply {
      addAction(Intent.ACTION_PACKAGE_ADDED)
      addAction(Intent.ACTION_PACKAGE_REMOVED)
      addAction(Intent.ACTION_PACKAGE_CHANGED)
      addDataScheme("package")
    }
  ) {
    appsUpdate?.cancel(false)
    appsUpdate = worker.schedule({ sendApplications() }, APPS_SETTLE_MS, TimeUnit.MILLISECONDS)
  }

  private fun sendApplications() {
    val applications = InstalledApplications(context)
    sendEvent(EVENT_APPS_ALL, mapOf("json" to applications.all()))
    sendEvent(EVENT_APPS, mapOf("json" to applications.downloadedApps()))
    sendEvent(EVENT_GAMES, mapOf("json" to applications.downloadedGames()))
  }

  /** Registers at most one receiver per purpose. */
  private fun receive(purpose: String, filter: IntentFilter, respond: () -> Unit) {
    if (purpose in receivers) return
    val receiver = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) = respond()
    }
    application.registerReceiver(receiver, filter)
    receivers[purpose] = receiver
  }

  private fun showNotificationPanel() {
    NotificationWatcher.markSeen()
    if (context.startSafely(Intent("android.app.action.OPEN_NOTIFICATION_HANDLER_PANEL"))) return
    try {
      // Boxes without their own panel have the phones' status bar, which has no public API.
      val statusBar = context.getSystemService("statusbar") ?: return
      statusBar.javaClass.getMethod("expandNotificationsPanel").invoke(statusBar)
    } catch (error: ReflectiveOperationException) {
      Log.w("QelAndroidLauncherLibrary", "No notification panel", error)
    }
  }

  private fun mayReadNotifications(): Boolean =
    Settings.Secure.getString(context.contentResolver, "enabled_notification_listeners")
      ?.split(":")
      ?.any { it.substringBefore("/") == context.packageName }
      ?: false

  private fun isGranted(permission: String): Boolean =
    context.checkSelfPermission(permission) == PackageManager.PERMISSION_GRANTED
}
