package com.quorvia.nativehooks

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the pages in the app's web views have kept. */
class WebPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebPages")

    // The cookies are gone for good only once that is written down; Android tells it to a thread that loops.
    AsyncFunction("forgetAll") { promise: Promise ->
      WebStorage.getInstance().deleteAllData()
      val cookies = CookieManager.getInstance()
      cookies.removeAllCookies {
        cookies.flush()
        promise.resolve()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
