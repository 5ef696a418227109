package tv.lumo.android

import android.annotation.SuppressLint
import android.os.Build
import android.util.Log
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.net.Inet4Address
import java.net.NetworkInterface

/** The bit of a MAC address that is off in those of manufacturers. */
private const val LOCALLY_ADMINISTERED = 0x02

/** Serial number and network addresses. Most need privileges that only an operator's own boxes grant. */
class AndroidIdentity : Module() {
  override fun definition() = ModuleDefinition {
    Name("AndroidIdentity")

    Function<String?>("getSerialNumber") { attempt(::readSerialNumber) }

    Function<Map<String, Map<String, String>>>("getNetworkAddresses") {
      // The lowest number counts: with an adapter plugged in later, the box must stay the same device.
      attempt { NetworkInterface.getNetworkInterfaces()?.toList() }.orEmpty()
        .sortedByDescending { it.name }
        .mapNotNull(::describe)
        .toMap()
    }
  }

  @SuppressLint("MissingPermission", "HardwareIds")
  private fun readSerialNumber(): String? {
    @Suppress("DEPRECATION")
    val serial = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) Build.getSerial() else Build.SERIAL
    return serial.takeUnless { it == Build.UNKNOWN }
  }

  private fun describe(network: NetworkInterface): Pair<String, Map<String, String>>? {
    val kind = when {
      network.name.startsWith("eth") -> "lan"
      network.name.startsWith("wlan") -> "wifi"
      else -> return null
    }
    val address = mutableMapOf<String, String>()
    val ip = attempt { network.inetAddresses.toList().firstOrNull { it is Inet4Address }?.hostAddress }
    if (ip != null) address["ip"] = ip
    val mac = attempt { network.hardwareAddress }
    if (mac != null && !(kind == "wifi" && isRandom(mac))) address["mac"] = mac.joinToString(":") { "%02X".format(it) }
    return kind to address
  }

  /** The program can do without each of the values, but it doesn't start without an answer. */
  private fun <T> attempt(read: () -> T?): T? = try {
    read()
  } catch (error: Exception) {
    Log.w("AndroidIdentity", "A value can't be read", error)
    null
  }
}

/**
 * Since Android 10 a box may have another Wi-Fi address in each network. Such an address says that it wasn't given by a
 * manufacturer, and identifies no device.
 */
internal fun isRandom(wifiAddress: ByteArray): Boolean =
  Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q && wifiAddress[0].toInt() and LOCALLY_ADMINISTERED != 0
