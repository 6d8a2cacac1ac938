import ExpoModulesCore

/// Hands the program the keys that the build has put into the property list.
public class SecretsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("SecretsModule")

    AsyncFunction("getSecretData") { (isDevelopment: Bool) -> String in
      let sets = Bundle.main.object(forInfoDictionaryKey: "HoopvaleSecrets") as? [String: [String: String]]
      let secrets = sets?[isDevelopment ? "development" : "production"] ?? [:]
      let json = try JSONSerialization.data(withJSONObject: secrets)
      return String(decoding: json, as: UTF8.self)
    }
  }
}
