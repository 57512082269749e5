package com.quorvel.app

import android.content.Intent
import android.os.Bundle
import android.view.MotionEvent
import com.facebook.react.ReactActivity

/** Base class of `MainActivity`: React Native's activity with corrections. */
abstract class AppActivity : ReactActivity() {
  private var hasOpened = false

  /**
   * Removes an old link from the activity's intent, which JavaScript reads as the initial URL. If Android ended the app
   * in the background, the activity starts again with its old intent, and the link may be a payment already made.
   */
  protected fun removeOldLink(savedInstanceState: Bundle?) {
    val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    val newLink = LinkActivity.takeWaitingLink()
    if (newLink != null) {
      intent = LinkActivity.intentOf(this, newLink)
    } else if (savedInstanceState != null || isFromRecentApps) {
      intent = Intent(this, javaClass)
    }
  }

  override fun onResume() {
    super.onResume()
    hasOpened = true
  }

  override fun onNewIntent(intent: Intent) {
    LinkActivity.takeWaitingLink()
    // JavaScript that has not started yet misses the event for this link, and will read the initial URL instead.
    if (!hasOpened) setIntent(intent)
    super.onNewIntent(intent)
  }

  /** Ignores touch events that Android can't read. Two fingers on a scrolling page can cause them. */
  override fun dispatchTouchEvent(event: MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      true
    }
}
