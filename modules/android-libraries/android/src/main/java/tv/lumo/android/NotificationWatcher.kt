package tv.lumo.android

import android.app.Notification
import android.service.notification.NotificationListenerService
import android.service.notification.StatusBarNotification
import org.json.JSONArray
import org.json.JSONObject

/** The system connects it once the operator's image, or the viewer, allows the launcher to read notifications. */
class NotificationWatcher : NotificationListenerService() {
  override fun onListenerConnected() {
    connected = this
    report()
  }

  override fun onListenerDisconnected() {
    connected = null
  }

  override fun onNotificationPosted(notification: StatusBarNotification?) = report()

  override fun onNotificationRemoved(notification: StatusBarNotification?) = report()

  companion object {
    @Volatile private var connected: NotificationWatcher? = null
    @Volatile private var lastSeenAt = 0L

    /** Gets the number of notifications, and of those that came after the panel was last opened. */
    @Volatile var onChange: ((count: Int, unseen: Int) -> Unit)? = null

    fun report() {
      val notifications = current()
      onChange?.invoke(notifications.size, notifications.count { it.postTime > lastSeenAt })
    }

    fun markSeen() {
      lastSeenAt = System.currentTimeMillis()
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

    private fun current(): List<StatusBarNotification> = try {
      connected?.activeNotifications?.toList() ?: emptyList()
    } catch (error: SecurityException) {
      emptyList()
    }
  }
}
