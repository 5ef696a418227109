package tv.lumo.android

import android.view.KeyEvent
import android.view.KeyboardShortcutGroup
import android.view.Menu
import android.view.Window
import com.facebook.react.interfaces.ExtraWindowEventListener
import java.util.WeakHashMap

/** Sees each key before any view does, and decides whether the views get it at all. */
internal class KeyRouter(private val onKey: (KeyEvent) -> Unit) : ExtraWindowEventListener {
  @Volatile var isHorizontalForApp = false
  @Volatile var isVerticalForApp = false
  @Volatile var keysForApp: Set<Int> = emptySet()

  /** The windows that have a callback of this router. Only the main thread uses it. */
  private val attached = WeakHashMap<Window, Unit>()
  @Volatile private var isStopped = false

  /** The key and the time of its press, until the next event. */
  private var cancelledRelease: Pair<Int, Long>? = null

  /**
   * Call at each return to the foreground: the system may have created a new window. A known window is left alone, as
   * others wrap its callback at each return and hide the router's own.
   */
  fun attachTo(window: Window) {
    val callback = window.callback ?: return
    if (attached.put(window, Unit) == null) window.callback = RoutedWindow(this, callback)
  }

  /** A modal has a window of its own. */
  override fun onExtraWindowCreate(window: Window) = attachTo(window)

  override fun onExtraWindowDestroy(window: Window) = Unit

  /** Leaves all keys to the views. Its callbacks stay, as others may have wrapped them. */
  fun stop() {
    isStopped = true
  }

  private fun isForApp(keyCode: Int): Boolean = when (keyCode) {
    KeyEvent.KEYCODE_DPAD_LEFT, KeyEvent.KEYCODE_DPAD_RIGHT -> isHorizontalForApp
    KeyEvent.KEYCODE_DPAD_UP, KeyEvent.KEYCODE_DPAD_DOWN -> isVerticalForApp
    else -> keyCode in keysForApp
  }

  /** True when the key must not reach the views, which would move the focus. */
  fun route(event: KeyEvent): Boolean {
    if (isStopped) return false
    // First, so that the program still sees the focus where it was when the key was pressed.
    if (!isSecondRelease(event)) onKey(event)
    return isForApp(event.keyCode)
  }

  /**
   * When a modal opens or closes while a key is held, the window that loses the focus gets a cancelled release, and the
   * other one the real release.
   */
  private fun isSecondRelease(event: KeyEvent): Boolean {
    val press = event.keyCode to event.downTime
    val isSecond = event.action == KeyEvent.ACTION_UP && press == cancelledRelease
    cancelledRelease = press.takeIf { event.isCanceled }
    return isSecond
  }
}

private class RoutedWindow(private val router: KeyRouter, private val inner: Window.Callback) :
  Window.Callback by inner {
  override fun dispatchKeyEvent(event: KeyEvent): Boolean = router.route(event) || inner.dispatchKeyEvent(event)

  // Delegation leaves out methods that have a default in Java.
  override fun onPointerCaptureChanged(hasCapture: Boolean) = inner.onPointerCaptureChanged(hasCapture)

  override fun onProvideKeyboardShortcuts(data: MutableList<KeyboardShortcutGroup>, menu: Menu?, deviceId: Int) =
    inner.onProvideKeyboardShortcuts(data, menu, deviceId)
}
