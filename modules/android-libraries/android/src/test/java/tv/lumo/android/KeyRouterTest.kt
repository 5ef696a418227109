package tv.lumo.android

import android.app.Activity
import android.app.Dialog
import android.view.KeyEvent
import android.view.KeyEvent.ACTION_DOWN
import android.view.KeyEvent.ACTION_UP
import android.view.Window
import org.junit.Assert.assertEquals
import org.junit.Assert.assertTrue
import org.junit.Test
import org.junit.runner.RunWith
import org.robolectric.Robolectric
import org.robolectric.RobolectricTestRunner
import tv.lumo.testing.LoadedModule

/** What error reporting puts around a window's callback. */
private class Wrapper(inner: Window.Callback) : Window.Callback by inner

@RunWith(RobolectricTestRunner::class)
class KeyRouterTest {
  private val library = LoadedModule(QelAndroidLibrary())
  private val activity = openActivity()

  private fun openActivity(): Activity =
    Robolectric.buildActivity(Activity::class.java).setup().get().also(library::enterForeground)

  private fun openModal(): Window =
    Dialog(activity).apply { show() }.window!!.also(library.reactContext::onExtraWindowCreate)

  /** Returns whether the key was kept back from the views. */
  private fun send(window: Window, action: Int, keyCode: Int, flags: Int = 0): Boolean =
    window.decorView.dispatchKeyEvent(KeyEvent(7, 7, action, keyCode, 0, 0, 0, 0, flags))

  private fun assertReported(vararg events: Pair<Int, Int>) =
    assertEquals(events.map { (action, key) -> "EventKey" to mapOf("key" to key, "action" to action) }, library.events)

  @Test
  fun `reports a press once, however often the viewer comes back`() {
    repeat(3) {
      activity.window.callback = Wrapper(activity.window.callback)
      library.enterForeground(activity)
    }
    send(activity.window, ACTION_DOWN, KeyEvent.KEYCODE_5)
    assertReported(ACTION_DOWN to KeyEvent.KEYCODE_5)
  }

  @Test
  fun `hears the remote control in a modal and in a recreated activity, too`() {
    send(openModal(), ACTION_DOWN, KeyEvent.KEYCODE_GUIDE)
    send(openActivity().window, ACTION_DOWN, KeyEvent.KEYCODE_MENU)
    assertReported(ACTION_DOWN to KeyEvent.KEYCODE_GUIDE, ACTION_DOWN to KeyEvent.KEYCODE_MENU)
  }

  @Test
  fun `reports one release when a modal opens during the press`() {
    val key = KeyEvent.KEYCODE_MEDIA_PLAY_PAUSE
    send(activity.window, ACTION_DOWN, key)
    val modal = openModal()
    send(activity.window, ACTION_UP, key, KeyEvent.FLAG_CANCELED)
    send(modal, ACTION_UP, key)
    assertReported(ACTION_DOWN to key, ACTION_UP to key)
  }

  @Test
  fun `keeps back only the keys that the program handles itself`() {
    val keys = listOf(KeyEvent.KEYCODE_DPAD_LEFT, KeyEvent.KEYCODE_DPAD_UP, KeyEvent.KEYCODE_MEDIA_REWIND)
    library.call("enableJsHorizontalKeyEvent")
    library.call("setDisabledNativeEventKeys", listOf(KeyEvent.KEYCODE_MEDIA_REWIND))
    assertEquals(listOf(true, false, true), keys.map { send(activity.window, ACTION_DOWN, it) })
    assertReported(*keys.map { ACTION_DOWN to it }.toTypedArray())

    library.call("disableJsHorizontalKeyEvent")
    library.call("resetDisabledNativeEventKeys")
    assertTrue(keys.none { send(activity.window, ACTION_DOWN, it) })
  }
}
