package tv.lumo.android

import android.content.Context
import android.content.ContextWrapper
import org.json.JSONObject
import org.junit.Assert.assertEquals
import org.junit.Test
import org.junit.runner.RunWith
import org.robolectric.RobolectricTestRunner
import org.robolectric.RuntimeEnvironment

@RunWith(RobolectricTestRunner::class)
class HeartbeatTest {
  private class Box(private val missingService: String) : ContextWrapper(RuntimeEnvironment.getApplication()) {
    override fun getApplicationContext() = this

    override fun getSystemService(name: String): Any? = if (name == missingService) null else super.getSystemService(name)
  }

  private fun namesWithout(service: String): String {
    val heartbeat = Heartbeat(Box(service))
    val records = listOf(heartbeat.highFrequencyData(), heartbeat.lowFrequencyData())
    return records.flatMap { JSONObject(it).keys().asSequence() }.sorted().joinToString(" ")
  }

  @Test
  fun `a box that lacks something still tells the rest`() {
    val memory = "availableMemory connectivity"
    assertEquals("$memory interface rcPairingStatus separateAudio status usedMemory", namesWithout(Context.WIFI_SERVICE))
    assertEquals("$memory rcPairingStatus status usedMemory", namesWithout(Context.AUDIO_SERVICE))
  }
}
