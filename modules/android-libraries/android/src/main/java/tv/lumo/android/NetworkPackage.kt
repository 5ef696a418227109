package tv.lumo.android

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package

/** Provides the HTTP client of all requests that JavaScript sends. Expo finds this class by its name and its interface. */
class NetworkPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(ClientInstaller)
}

private object ClientInstaller : ApplicationLifecycleListener {
  override fun onCreate(application: Application) = OkHttpClientProvider.setOkHttpClientFactory(
    OkHttpClientFactory { OkHttpClientProvider.createClientBuilder(application).addInterceptor(SingleSending).build() }
  )
}
