package tv.lumo.android

import android.app.ActivityManager
import android.content.Context
import android.media.AudioDeviceInfo
import android.media.AudioManager
import android.net.wifi.SupplicantState
import android.net.wifi.WifiManager
import android.os.PowerManager
import android.util.Log
import android.view.InputDevice
import org.json.JSONObject

/** The device's status, for the operator's heartbeats. What a box lacks or refuses to tell is left out. */
internal class Heartbeat(private val context: Context) {
  fun highFrequencyData(): String {
    val data = JSONObject()
    attempt {
      val memory = ActivityManager.MemoryInfo()
      service<ActivityManager>(Context.ACTIVITY_SERVICE)?.getMemoryInfo(memory) ?: return@attempt
      data.put("availableMemory", memory.availMem).put("usedMemory", memory.totalMem - memory.availMem)
    }
    attempt {
      // There is no such service without Wi-Fi hardware.
      @Suppress("DEPRECATION") // What replaces it needs a callback and names no network either.
      val wifi = service<WifiManager>(Context.WIFI_SERVICE)?.connectionInfo
      // Not by the network's id, which Android hides without the location permission.
      if (wifi?.supplicantState != SupplicantState.COMPLETED) return@attempt
      data
        .put("wifiSignal", wifi.rssi)
        .put("wifiFrequency", describeBand(wifi.frequency))
        .put("wifiSsid", describeNetwork(wifi.ssid))
    }
    return data.toString()
  }

  fun lowFrequencyData(): String {
    val data = JSONObject().put("connectivity", "OTT")
    attempt {
      val power = service<PowerManager>(Context.POWER_SERVICE) ?: return@attempt
      data.put("status", if (power.isInteractive) "UP" else "STANDBY")
    }
    attempt {
      val audio = service<AudioManager>(Context.AUDIO_SERVICE) ?: return@attempt
      val outputs = audio.getDevices(AudioManager.GET_DEVICES_OUTPUTS).map { it.type }
      data
        .put("interface", describeVideoOutput(outputs))
        .put("separateAudio", if (outputs.any { it in SEPARATE_AUDIO }) "YES" else "NO")
    }
    attempt { data.put("rcPairingStatus", if (hasRemoteControl()) "CONNECTED" else "NOT_CONNECTED") }
    return data.toString()
  }

  private fun attempt(read: () -> Unit) {
    try {
      read()
    } catch (error: RuntimeException) {
      Log.w("Heartbeat", "A value can't be read", error)
    }
  }

  private fun describeBand(megahertz: Int): String = when (megahertz) {
    in 2400..2500 -> "2.4GHZ"
    in 4900..5900 -> "5GHZ"
    else -> "OTHER"
  }

  /** Without the location permission, Android returns a placeholder in angle brackets. */
  private fun describeNetwork(ssid: String?): String =
    ssid?.takeUnless { it.startsWith("<") }?.removeSurrounding("\"") ?: ""

  private fun describeVideoOutput(outputs: List<Int>): String = when {
    AudioDeviceInfo.TYPE_HDMI in outputs -> "HDMI"
    AudioDeviceInfo.TYPE_LINE_ANALOG in outputs -> "VIDEO"
    else -> "OTHER"
  }

  private fun hasRemoteControl(): Boolean = InputDevice.getDeviceIds().any { id ->
    val device = InputDevice.getDevice(id)
    device != null && !device.isVirtual && device.supportsSource(InputDevice.SOURCE_DPAD)
  }

  @Suppress("UNCHECKED_CAST")
  private fun <T> service(name: String): T? = context.applicationContext.getSystemService(name) as T?

  private companion object {
    val SEPARATE_AUDIO = setOf(
      AudioDeviceInfo.TYPE_LINE_DIGITAL,
      AudioDeviceInfo.TYPE_AUX_LINE,
      AudioDeviceInfo.TYPE_BLUETOOTH_A2DP
    )
  }
}
