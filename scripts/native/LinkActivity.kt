package com.quorvel.app

import android.app.Activity
import android.content.Intent
import android.net.Uri
import android.os.Bundle

/**
 * Invisible activity that receives UPI links and opens them in the app's own task. Stores start a UPI payment for a
 * result: if `MainActivity` received the link, Android would open a second copy of the app in the store's task.
 */
class LinkActivity : Activity() {
  private var hasOpenedApp = false

  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    hasOpenedApp = savedInstanceState != null
  }

  override fun onResume() {
    super.onResume()
    // The customer has returned to the store. Finishing earlier would tell the store "cancelled" during the payment.
    if (hasOpenedApp) return finish()
    hasOpenedApp = true
    waitingLink = intent.data
    startActivity(intentOf(this, intent.data).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    if (callingActivity == null) finish()
  }

  companion object {
    private var waitingLink: Uri? = null

    /**
     * Returns the link that `MainActivity` has not received yet, once. After Android 15 has ended the app in the
     * background, it may start `MainActivity` again without the new intent.
     */
    fun takeWaitingLink(): Uri? = waitingLink.also { waitingLink = null }

    fun intentOf(activity: Activity, link: Uri?) =
      Intent(Intent.ACTION_VIEW, link, activity, MainActivity::class.java)
  }
}
