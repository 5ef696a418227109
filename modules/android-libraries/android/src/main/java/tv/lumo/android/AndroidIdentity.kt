package tv.lumo.android

import android.annotation.SuppressLint
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.net.Inet4Address
import java.net.NetworkInterface
import java.net.SocketException

/** Serial number and network addresses. Most need privileges that only an operator's own boxes grant. */
class AndroidIdentity : Module() {
  override fun definition() = ModuleDefinition {
    Name("AndroidIdentity")

    Function<String?>("getSerialNumber") { readSerialNumber() }

    Function<Map<String, Map<String, String>>>("getNetworkAddresses") {
      try {
        // The lowest number counts: with an adapter plugged in later, the box must stay the same device.
        NetworkInterface.getNetworkInterfaces()?.toList().orEmpty()
          .sortedByDescending { it.name }
          .mapNotNull(::describe)
          .toMap()
      } catch (error: SocketException) {
        emptyMap()
      }
    }
  }

  @SuppressLint("MissingPermission", "HardwareIds")
  private fun readSerialNumber(): String? = try {
    @Suppress("DEPRECATION")
    val serial = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) Build.getSerial() else Build.SERIAL
    serial.takeUnless { it == Build.UNKNOWN }
  } catch (error: SecurityException) {
    null
  }

  private fun describe(network: NetworkInterface): Pair<String, Map<String, String>>? {
    val kind = when {
      network.name.startsWith("eth") -> "lan"
      network.name.startsWith("wlan") -> "wifi"
      else -> return null
    }
    val address = mutableMapOf<String, String>()
    network.inetAddresses.toList().firstOrNull { it is Inet4Address }?.hostAddress?.let { address["ip"] = it }
    network.hardwareAddress?.let { bytes -> address["mac"] = bytes.joinToString(":") { "%02X".format(it) } }
    return kind to address
  }
}
