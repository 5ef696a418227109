package tv.lumo.android

import android.app.Notification
import org.junit.Assert.assertEquals
import org.junit.Test
import org.junit.runner.RunWith
import org.robolectric.Robolectric
import org.robolectric.RobolectricTestRunner
import org.robolectric.Shadows.shadowOf
import tv.lumo.testing.LoadedModule

@RunWith(RobolectricTestRunner::class)
class NotificationWatcherTest {
  private val library = LoadedModule(QelAndroidLauncherLibrary())

  private fun connect(vararg ids: Int): NotificationWatcher {
    val watcher = Robolectric.setupService(NotificationWatcher::class.java)
    for (id in ids) shadowOf(watcher).addActiveNotification("tv.other", id, Notification())
    watcher.onListenerConnected()
    return watcher
  }

  private fun assertCounts(count: Int, unseen: Int) = assertEquals(
    mapOf("notificationsCount" to count, "notSeenNotificationsCount" to unseen),
    library.events.last().second
  )

  @Test
  fun `counts as new what came after the panel was opened, and nothing without the viewer's consent`() {
    library.call("registerNotificationsUpdate")
    assertCounts(0, 0)
    val watcher = connect(1, 2)
    assertCounts(2, 2)
    library.call("showNotificationPanel")
    assertCounts(2, 0)
    watcher.onListenerDisconnected()
    assertCounts(0, 0)
    connect(1, 2, 3)
    assertCounts(3, 1)
  }
}
