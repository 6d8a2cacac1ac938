import { requireOptionalNativeModule } from 'expo';

interface SecretsModule {
  getSecretData: (isDevelopment: boolean) => Promise<string>;
}

const secretsModule = requireOptionalNativeModule<SecretsModule>('SecretsModule');

/** The keys from the app's native part, as JSON: `api`, `brontelKey`, `brontelSecret`. */
export const getSecretData = async (isDevelopment: boolean): Promise<string> => {
  if (!secretsModule) throw new Error('This installation holds no keys');
  return secretsModule.getSecretData(isDevelopment);
};
