package com.quorvia.nativehooks

import android.content.Context
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactNativeHostHandler

/**
 * Passes on what failed inside React Native. Otherwise it would end the app's own code without a word
 * and leave an empty screen.
 */
class NativeHooksPackage : Package {
  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> =
    listOf(
      object : ReactNativeHostHandler {
        override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
          throw exception
        }
      },
    )
}
