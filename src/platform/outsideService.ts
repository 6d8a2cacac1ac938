import { TurboModuleRegistry } from 'react-native';
import { logOnce } from './log';

interface Service<Library> {
  name: string;
  /** The build settings that the service cannot do without, by name. */
  needs: Record<string, string>;
  /** Loading a library whose native part is missing ends the app, so one of its native modules is looked up first. */
  nativeModule: string;
  load: () => Promise<Library>;
}

/**
 * An outside party's library, loaded at its first use. Null while the service is off: a setting is empty, or this
 * installation was built without the library.
 */
export const outsideService = <Library>({ name, needs, nativeModule, load }: Service<Library>) => {
  let library: Promise<Library | null> | undefined;

  const start = async () => {
    const missing = Object.keys(needs).filter((setting) => !needs[setting]);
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

  return () => (library ??= start());
};
