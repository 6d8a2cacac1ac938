package com.hoopvale.device

import android.content.pm.PackageManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import org.json.JSONObject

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
      val secrets = JSONObject()
      for (name in listOf("api", "brontelKey", "brontelSecret")) {
        secrets.put(name, values?.getString("hoopvale.$set.$name") ?: "")
      }
      secrets.toString()
    }
  }
}
