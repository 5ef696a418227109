package tv.lumo.android

import android.app.Notification
import android.content.Context
import android.content.SharedPreferences
import android.service.notification.NotificationListenerService
import android.service.notification.StatusBarNotification
import org.json.JSONArray
import org.json.JSONObject

private const val SEEN = "seen"

/** The system connects it once the operator's image, or the viewer, allows the launcher to read notifications. */
class NotificationWatcher : NotificationListenerService() {
  override fun onListenerConnected() {
    connected = this
    report()
  }

  /** Also called when the viewer withdraws the access. */
  override fun onListenerDisconnected() {
    if (connected !== this) return
    connected = null
    report()
  }

  override fun onNotificationPosted(notification: StatusBarNotification?) = report()

  override fun onNotificationRemoved(notification: StatusBarNotification?) = report()

  companion object {
    @Volatile private var connected: NotificationWatcher? = null

    /** Gets the number of notifications, and of those that came after the panel was last opened. */
    @Volatile var onChange: ((count: Int, unseen: Int) -> Unit)? = null

    fun report() {
      val notifications = current()
      val seen = connected?.memory?.getStringSet(SEEN, null).orEmpty()
      onChange?.invoke(notifications.size, notifications.count { identify(it) !in seen })
    }

    fun markSeen() {
      connected?.memory?.edit()?.putStringSet(SEEN, current().map(::identify).toSet())?.apply()
      report()
    }

    fun describe(): String {
      val list = JSONArray()
      for (notification in current()) {
        val extras = notification.notification.extras
        list.put(
          JSONObject()
            .put("packageName", notification.packageName)
            .put("title", extras.getCharSequence(Notification.EXTRA_TITLE)?.toString())
            .put("text", extras.getCharSequence(Notification.EXTRA_TEXT)?.toString())
        )
      }
      return list.toString()
    }

    /** Outlives the process. */
    private val Context.memory: SharedPreferences
      get() = getSharedPreferences("notifications", Context.MODE_PRIVATE)

    /** Not by its age: a box's clock may be wrong until it has reached the network. */
    private fun identify(notification: StatusBarNotification): String = "${notification.key} ${notification.postTime}"

    private fun current(): List<StatusBarNotification> = try {
      connected?.activeNotifications?.toList() ?: emptyList()
    } catch (error: RuntimeException) {
      // The access may be withdrawn at any moment.
      emptyList()
    }
  }
}
