package tv.lumo.android

import android.app.Activity
import android.view.KeyEvent
import android.view.KeyboardShortcutGroup
import android.view.Menu
import android.view.Window

/** Sees each key before any view does, and decides whether the views get it at all. */
internal class KeyRouter(private val onKey: (KeyEvent) -> Unit) {
  @Volatile var isHorizontalForApp = false
  @Volatile var isVerticalForApp = false
  @Volatile var keysForApp: Set<Int> = emptySet()

  /** Call at each return to the foreground: the system may have created a new window. */
  fun attachTo(activity: Activity) {
    val window = activity.window ?: return
    val callback = window.callback ?: return
    if (callback !is RoutedWindow || callback.router !== this) {
      window.callback = RoutedWindow(this, if (callback is RoutedWindow) callback.inner else callback)
    }
  }

  fun isForApp(keyCode: Int): Boolean = when (keyCode) {
    KeyEvent.KEYCODE_DPAD_LEFT, KeyEvent.KEYCODE_DPAD_RIGHT -> isHorizontalForApp
    KeyEvent.KEYCODE_DPAD_UP, KeyEvent.KEYCODE_DPAD_DOWN -> isVerticalForApp
    else -> keyCode in keysForApp
  }

  /** True when the key must not reach the views, which would move the focus. */
  fun route(event: KeyEvent): Boolean {
    // First, so that the program still sees the focus where it was when the key was pressed.
    onKey(event)
    return isForApp(event.keyCode)
  }
}

private class RoutedWindow(val router: KeyRouter, val inner: Window.Callback) : Window.Callback by inner {
  override fun dispatchKeyEvent(event: KeyEvent): Boolean = router.route(event) || inner.dispatchKeyEvent(event)

  // Delegation leaves out methods that have a default in Java.
  override fun onPointerCaptureChanged(hasCapture: Boolean) = inner.onPointerCaptureChanged(hasCapture)

  override fun onProvideKeyboardShortcuts(data: MutableList<KeyboardShortcutGroup>, menu: Menu?, deviceId: Int) =
    inner.onProvideKeyboardShortcuts(data, menu, deviceId)
}
