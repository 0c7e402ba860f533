package com.quorvia.nativehooks

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What opened the app last. `MainActivity` keeps it as its intent. */
class SharedIntentsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SharedIntents")

    /** The text that another app shared into this one, once. */
    Function("takeSharedText") {
      val intent = appContext.currentActivity?.intent?.takeIf { it.action == Intent.ACTION_SEND }
      val text = intent?.getCharSequenceExtra(Intent.EXTRA_TEXT)?.toString()
      intent?.removeExtra(Intent.EXTRA_TEXT)
      text
    }

    Function("forget") {
      appContext.currentActivity?.setIntent(Intent())
    }
  }
}
