import type { ConfigPlugin } from 'expo/config-plugins';
import { CodeGenerator, withMainApplication } from 'expo/config-plugins';

/** Each stands before the line that fits its `anchor`. */
const additions = [
  {
    tag: 'http',
    anchor: /^import expo\.modules\.ApplicationLifecycleDispatcher$/,
    newSrc: `import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.ConnectionPool
import okhttp3.RequestBody
import okio.BufferedSink`,
  },
  {
    tag: 'written-once',
    anchor: /^class MainApplication\b/,
    newSrc: `private class WrittenOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}`,
  },
  {
    tag: 'http-client',
    anchor: /^\s*loadReactNative\(/,
    newSrc: `    OkHttpClientProvider.setOkHttpClientFactory {
      val pool = ConnectionPool()
      OkHttpClientProvider.createClientBuilder()
        .connectionPool(pool)
        .addInterceptor { chain ->
          val request = chain.request()
          // Lists are read by POST, too, and may be asked for again.
          val body = request.body.takeUnless { request.url.encodedPath.endsWith("/AdvancedFilters") }
          if (body == null) {
            chain.proceed(request)
          } else {
            pool.evictAll()
            chain.proceed(request.newBuilder().method(request.method, WrittenOnce(body)).build())
          }
        }
        .build()
    }`,
  },
];

/**
 * When a connection breaks, Android's HTTP client sends a request again by itself, and a payment would count twice. It
 * doesn't when the body can be written only once: then the app hears of the failure, and its user is asked to look.
 * So no write takes a connection that was kept: that the server has closed it shows only once the write is lost.
 */
const withWritesThatLeaveOnce: ConfigPlugin = (config) =>
  withMainApplication(config, ({ modResults: code, ...rest }) => {
    for (const addition of additions)
      Object.assign(
        code,
        CodeGenerator.mergeContents({ src: code.contents, ...addition, offset: 0, comment: '//' }),
      );
    return { modResults: code, ...rest };
  });

export default withWritesThatLeaveOnce;
