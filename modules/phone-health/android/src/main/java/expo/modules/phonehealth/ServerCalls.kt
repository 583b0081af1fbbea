package expo.modules.phonehealth

import android.os.SystemClock
import com.facebook.react.modules.network.NetworkingModule
import java.util.concurrent.TimeUnit
import okhttp3.RequestBody
import okio.BufferedSink

private const val AT_ONCE_MS = 1000

/** Just less than the app itself waits. */
private const val READ_TIMEOUT_S = 29

/**
 * When a kept connection breaks before the answer, the system's client would send the body again: a coupon bought twice. At
 * once it may: then the connection had been closed before, and the server has not heard of the call.
 */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  private var sentAt = Long.MAX_VALUE

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = body.isOneShot() || SystemClock.elapsedRealtime() - sentAt > AT_ONCE_MS

  override fun writeTo(sink: BufferedSink) {
    sentAt = SystemClock.elapsedRealtime()
    body.writeTo(sink)
  }
}

/** For each call that the script makes. The app itself looks for a change whose answer was lost. */
internal fun mendServerCalls() = NetworkingModule.setCustomClientBuilder { client ->
  client.addInterceptor { chain ->
    val request = chain.request()
    val body = request.body
    // Only when it has waited in vain for an answer does the client give a dead connection up. A film takes longer.
    val isFile = body?.contentType().toString().startsWith("multipart/")
    val patient = if (isFile) chain else chain.withReadTimeout(READ_TIMEOUT_S, TimeUnit.SECONDS)
    patient.proceed(if (body == null) request else request.newBuilder().method(request.method, SentOnce(body)).build())
  }
}
