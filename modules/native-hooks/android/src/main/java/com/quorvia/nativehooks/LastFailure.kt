package com.quorvia.nativehooks

import android.content.Context
import java.io.File

/** What ended the app, kept for its next start to report. */
class LastFailure(context: Context) {
  private val file = File(context.noBackupFilesDir, "lastFailure.txt")

  /** Android ends the app all the same: a screen whose thread has failed may never move again. */
  fun keepNext() {
    val endApp = Thread.getDefaultUncaughtExceptionHandler()
    Thread.setDefaultUncaughtExceptionHandler { thread, failure ->
      runCatching { file.writeText(describe(failure)) }
      endApp?.uncaughtException(thread, failure)
    }
  }

  fun take(): String? = if (file.exists()) file.readText().also { file.delete() } else null

  /** Short enough for the address of a report. */
  private fun describe(failure: Throwable): String {
    val cause = generateSequence(failure) { it.cause }.take(10).last()
    return "$cause".take(500) + cause.stackTrace.take(8).joinToString("") { "\n  at $it" }
  }
}
