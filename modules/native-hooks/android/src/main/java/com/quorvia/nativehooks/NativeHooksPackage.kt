package com.quorvia.nativehooks

import android.content.Context
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactNativeHostHandler

/**
 * Passes on what failed inside React Native. Otherwise it would end the app's own code without a word
 * and leave an empty screen. At the start that is left to the updates, which go back to the last code
 * that ran.
 */
class NativeHooksPackage : Package {
  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> =
    listOf(
      object : ReactNativeHostHandler {
        override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
          if (NativeFailuresModule.isWatching) throw exception
        }
      },
    )
}
