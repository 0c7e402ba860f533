package com.quorvia.nativehooks

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class NativeFailuresModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("NativeFailures")

    Function("takeLast") {
      appContext.reactContext?.let { LastFailure(it).take() }
    }
  }
}
