package tv.lumo.android

import okhttp3.Interceptor
import okhttp3.MediaType
import okhttp3.Request
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** By the naming of the operator's service, as `RevudaRequest._isRead` knows it, too. */
private val READS = Regex("/action/(get|list|count|serve|anonymousLogin$)")

/**
 * When a connection closes without an answer, the HTTP client silently sends the request again. That is welcome for what
 * only reads. Anything else, such as a payment, may have been carried out.
 */
internal object SingleSending : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    return chain.proceed(if (mayChangeSomething(request)) sendOnce(request) else request)
  }

  private fun mayChangeSomething(request: Request) =
    request.body != null && !READS.containsMatchIn(request.url.encodedPath)

  private fun sendOnce(request: Request) =
    request.newBuilder().method(request.method, request.body?.let(::SingleBody)).build()
}

/** As long as nothing of it has been sent, the client still tries the server's other addresses. */
private class SingleBody(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true

  override fun contentType(): MediaType? = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
