package com.kovalo.requests;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.File;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.Cache;
import okhttp3.Dispatcher;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/** Makes the HTTP client of the app's requests; see withRequestClient.js. */
public final class RequestClient implements OkHttpClientFactory {
  private static final int CACHE_SIZE = 10 * 1024 * 1024;

  /** Of a host's addresses, one may lead nowhere: some networks promise IPv6 and don't have it. */
  private static final int CONNECT_LIMIT_SECONDS = 10;

  /**
   * A start asks for a dozen things at once, of which by default most would wait for the first five.
   * More would keep the pictures in sight waiting for those below.
   */
  private static final int MOST_REQUESTS = 12;

  /**
   * A connection that has not answered the last ping is dead. A read that waits on it moves to a new
   * one, still within the 30 seconds that `fetchRequest` gives it. On a slow line that is full of data
   * such an answer takes seconds.
   */
  private static final int PING_INTERVAL_SECONDS = 12;

  /** One for all clients: two in the same folder would destroy each other's files. */
  private final Cache cache;

  public RequestClient(Context context) {
    cache = new Cache(new File(context.getCacheDir(), "http-cache"), CACHE_SIZE);
  }

  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    Dispatcher dispatcher = new Dispatcher();
    dispatcher.setMaxRequestsPerHost(MOST_REQUESTS);
    return OkHttpClientProvider.createClientBuilder()
        .cache(cache)
        .dispatcher(dispatcher)
        .connectTimeout(CONNECT_LIMIT_SECONDS, TimeUnit.SECONDS)
        .pingInterval(PING_INTERVAL_SECONDS, TimeUnit.SECONDS)
        .addInterceptor(RequestClient::sendBodyOnce)
        .addNetworkInterceptor(RequestClient::keepOnlyRecords)
        .build();
  }

  /** Pictures have a larger store of their own, and would push the platform's records out. */
  private static Response keepOnlyRecords(Interceptor.Chain chain) throws IOException {
    Response response = chain.proceed(chain.request());
    MediaType type = response.body().contentType();
    if (type == null || type.subtype().equals("json")) return response;
    return response.newBuilder().header("Cache-Control", "no-store").build();
  }

  private static Response sendBodyOnce(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new OneShot(body)).build());
  }

  private static final class OneShot extends RequestBody {
    private final RequestBody body;

    OneShot(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
