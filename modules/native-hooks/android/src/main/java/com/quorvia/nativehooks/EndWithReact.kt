package com.quorvia.nativehooks

import android.content.Context
import android.os.Handler
import android.os.Looper
import com.facebook.react.ReactHost
import com.facebook.react.bridge.ReactMarker
import com.facebook.react.bridge.ReactMarker.MarkerListener
import com.facebook.react.bridge.ReactMarkerConstants
import expo.modules.core.interfaces.ReactNativeHostHandler

/**
 * Ends the app when React Native has failed: it has taken the app's own code down and left an empty
 * screen. In the first moments the updates may still bring the app back with other code.
 */
class EndWithReact : ReactNativeHostHandler {
  private val mainThread = Handler(Looper.getMainLooper())
  private var host: ReactHost? = null

  @Volatile
  private var isStarting = true

  override fun onDidCreateReactHost(context: Context, reactNativeHost: ReactHost) {
    host = reactNativeHost
    ReactMarker.addListener(
      MarkerListener { name, _, _ ->
        if (name == ReactMarkerConstants.CONTENT_APPEARED) {
          mainThread.postDelayed({ isStarting = false }, UPDATES_WATCH_MS)
        }
      },
    )
  }

  // React Native swallows some of what is thrown right here.
  override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
    if (isStarting) {
      mainThread.postDelayed({ if (host?.currentReactContext == null) throw exception }, RECOVERY_MS)
    } else {
      mainThread.post { throw exception }
    }
  }

  private companion object {
    /** So long after the first picture the updates answer a failure. */
    const val UPDATES_WATCH_MS = 10_000L
    const val RECOVERY_MS = 20_000L
  }
}
