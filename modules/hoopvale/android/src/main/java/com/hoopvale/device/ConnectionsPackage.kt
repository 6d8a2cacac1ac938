package com.hoopvale.device

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.ConnectionPool

/**
 * Android hands new requests to old connections for minutes, even if the phone has changed its network since. So idle ones are kept
 * for seconds only, and one that no longer answers is closed.
 */
class ConnectionsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) =
        OkHttpClientProvider.setOkHttpClientFactory {
          OkHttpClientProvider.createClientBuilder(application)
            .connectionPool(ConnectionPool(5, 10, SECONDS))
            .pingInterval(3, SECONDS)
            .build()
        }
    })
}
