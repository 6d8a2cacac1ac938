package com.hoopvale.device

import android.content.pm.PackageManager
import android.net.Uri
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Hands the program the keys that the build has put into the manifest. */
class SecretsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SecretsModule")

    AsyncFunction("getSecretData") { isDevelopment: Boolean ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val values = context.packageManager
        .getApplicationInfo(context.packageName, PackageManager.GET_META_DATA)
        .metaData
      val set = if (isDevelopment) "development" else "production"
      Uri.decode(values?.getString("hoopvale.$set") ?: "{}")
    }
  }
}
