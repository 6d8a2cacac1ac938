import ExpoModulesCore

/// Tells an installation from TestFlight, whose receipt is a trial one as in development but which carries no
/// provisioning profile, from all others.
public class EnvCheckerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("EnvChecker")

    AsyncFunction("getEnv") { () -> String in
      let hasTrialReceipt = Bundle.main.appStoreReceiptURL?.lastPathComponent == "sandboxReceipt"
      let hasProfile = Bundle.main.path(forResource: "embedded", ofType: "mobileprovision") != nil
      return hasTrialReceipt && !hasProfile ? "TESTFLIGHT" : ""
    }
  }
}
