import { getSecretData } from '../../platform/secrets';
import { DEV_MODE } from '../../platform/settings';

const NO_KEYS = { api: '', brontelKey: '', brontelSecret: '' };

class SecretDataSystem {
  /** Read it at each use: empty until the native side has answered. */
  data = NO_KEYS;
  /** Always resolves, with or without keys. */
  readonly loaded = this.load();

  private async load() {
    try {
      this.data = { ...NO_KEYS, ...JSON.parse(await getSecretData(DEV_MODE)) };
    } catch {
      // Services without a key stay off.
    }
  }
}

export const SecretData = new SecretDataSystem();
