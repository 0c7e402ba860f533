package com.quorvia.nativehooks

import android.os.Looper
import android.util.Log
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.atomic.AtomicBoolean

/**
 * Tells the app's own code of an uncaught failure in native code, and keeps the app running, so that
 * it can say so and offer a restart.
 */
class NativeFailuresModule : Module() {
  private val isTold = AtomicBoolean(false)

  override fun definition() = ModuleDefinition {
    Name("NativeFailures")
    Events("failure")

    Function("watch") {
      isWatching = true
      Thread.setDefaultUncaughtExceptionHandler { thread, failure ->
        try {
          tell(failure)
          goOn()
        } catch (_: Throwable) {
          endApp?.uncaughtException(thread, failure)
        }
      }
    }

    OnDestroy {
      isWatching = false
      Thread.setDefaultUncaughtExceptionHandler(endApp)
    }
  }

  /** Only the first one: after it there is nothing left but the restart. */
  private fun tell(failure: Throwable) {
    Log.e("NativeFailures", "Uncaught failure", failure)
    if (isTold.compareAndSet(false, true)) {
      sendEvent("failure", mapOf("description" to Log.getStackTraceString(failure)))
    }
  }

  /** A thread that works through a queue must go on with it: one of them draws the screen. */
  private fun goOn() {
    while (Looper.myLooper() != null) {
      try {
        Looper.loop()
        return
      } catch (failure: Throwable) {
        tell(failure)
      }
    }
  }

  companion object {
    @Volatile
    var isWatching = false
      private set

    /** What Android does by itself. */
    private val endApp: Thread.UncaughtExceptionHandler? = Thread.getDefaultUncaughtExceptionHandler()
  }
}
