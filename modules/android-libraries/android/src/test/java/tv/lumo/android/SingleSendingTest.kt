package tv.lumo.android

import java.io.IOException
import java.net.InetAddress
import java.net.ServerSocket
import java.net.Socket
import java.util.concurrent.CopyOnWriteArrayList
import kotlin.concurrent.thread
import okhttp3.OkHttpClient
import okhttp3.Request
import okhttp3.RequestBody.Companion.toRequestBody
import org.junit.After
import org.junit.Assert.assertEquals
import org.junit.Test
import org.junit.runner.RunWith
import org.robolectric.RobolectricTestRunner

@RunWith(RobolectricTestRunner::class)
class SingleSendingTest {
  private val server = ServerSocket(0, 50, InetAddress.getLoopbackAddress())
  private val received = CopyOnWriteArrayList<String>()

  /** Answers the first request of each connection, and closes it without an answer to the second. */
  private fun serve(socket: Socket) = socket.use {
    val lines = it.getInputStream().bufferedReader()
    repeat(2) { count ->
      received.add(lines.readLine()?.split(" ")?.get(1) ?: return)
      while (lines.readLine().isNotEmpty()) Unit
      lines.read()
      if (count == 0) it.getOutputStream().write("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n".toByteArray())
    }
  }

  init {
    thread(isDaemon = true) {
      try {
        while (true) server.accept().let { thread(isDaemon = true) { serve(it) } }
      } catch (_: IOException) {
        // The test has ended.
      }
    }
  }

  @After
  fun end() = server.close()

  private fun countSendings(path: String): Int {
    val client = OkHttpClient.Builder().addInterceptor(SingleSending).build()
    val post = { address: String ->
      val request = Request.Builder().url("http://127.0.0.1:${server.localPort}$address").post("x".toRequestBody()).build()
      client.newCall(request).execute().close()
    }
    post("/first")
    runCatching { post(path) }
    return received.count { it == path }
  }

  @Test
  fun `sends a payment once, although its connection closes without an answer`() {
    assertEquals(1, countSendings("/payment-router/3001/purchase?orderId=1"))
    assertEquals(1, countSendings("/api_v3/service/favorite/action/add"))
  }

  @Test
  fun `sends what only reads again`() = assertEquals(2, countSendings("/api_v3/service/asset/action/list?format=1"))
}
