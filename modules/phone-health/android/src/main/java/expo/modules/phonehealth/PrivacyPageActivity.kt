package expo.modules.phonehealth

import android.app.Activity
import android.content.ActivityNotFoundException
import android.content.Intent
import android.content.pm.PackageManager
import android.net.Uri
import android.os.Bundle

/** Opened by the privacy link of Health Connect's permission dialog. Shows the edition's privacy page in the browser. */
class PrivacyPageActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val application = packageManager.getApplicationInfo(packageName, PackageManager.GET_META_DATA)
    val page = application.metaData?.getString("expo.modules.phonehealth.PRIVACY_PAGE")
    try {
      if (page != null) startActivity(Intent(Intent.ACTION_VIEW, Uri.parse(page)))
    } catch (_: ActivityNotFoundException) {
      // A phone without a browser has nothing to show it.
    }
    finish()
  }
}
