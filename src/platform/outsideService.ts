import { TurboModuleRegistry } from 'react-native';
import { logOnce } from './log';

interface Service<Library> {
  name: string;
  /** The build settings that the service needs, by name. */
  needs: Record<string, string>;
  /** Checked before loading, since a library without its native part would crash the app. */
  nativeModule: string;
  load: () => Promise<Library>;
}

/**
 * Loads an external library at its first use. Null if the service is off: a setting is empty, or the app was built without the
 * library. `isSet` tells whether it has its settings: without them, its buttons could only fail.
 */
export const outsideService = <Library>({ name, needs, nativeModule, load }: Service<Library>) => {
  let library: Promise<Library | null> | undefined;
  const missing = Object.keys(needs).filter((setting) => !needs[setting]);

  const start = async () => {
    if (missing.length > 0) {
      logOnce(`${name} is off: ${missing.join(', ')} not set.`);
      return null;
    }
    if (!TurboModuleRegistry.get(nativeModule)) {
      logOnce(`${name} is off: this installation was built without it.`);
      return null;
    }
    return load();
  };

  return Object.assign(() => (library ??= start()), { isSet: missing.length === 0 });
};
