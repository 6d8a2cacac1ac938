import { getSecretData } from '../../platform/secrets';
import { DEV_MODE } from '../../platform/settings';

const NO_KEYS = { api: '', brontelKey: '', brontelSecret: '' };

class SecretDataSystem {
  /** Read it at each use: the texts are empty until the phone's native side has answered. */
  data = NO_KEYS;
  /** Ends, never in failure, once there is nothing more to wait for. */
  readonly loaded = this.load();

  private async load() {
    try {
      this.data = { ...NO_KEYS, ...JSON.parse(await getSecretData(DEV_MODE)) };
    } catch {
      // An installation without keys plays on without the services that need them.
    }
  }
}

export const SecretData = new SecretDataSystem();
