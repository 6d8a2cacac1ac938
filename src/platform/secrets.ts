import { requireOptionalNativeModule } from 'expo';

interface SecretsModule {
  getSecretData: (isDevelopment: boolean) => Promise<string>;
}

const secretsModule = requireOptionalNativeModule<SecretsModule>('SecretsModule');

/** The keys that the app's native side keeps, as JSON text: `api`, `brontelKey`, `brontelSecret`. */
export const getSecretData = async (isDevelopment: boolean): Promise<string> => {
  if (!secretsModule) throw new Error('This installation holds no keys');
  return secretsModule.getSecretData(isDevelopment);
};
