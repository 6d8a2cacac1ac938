/** Browsers have no native part; the build contains the key that the sandbox accepts. */
export const getSecretData = async (_isDevelopment: boolean) =>
  JSON.stringify({ api: process.env.EXPO_PUBLIC_SANDBOX_API_KEY ?? '', brontelKey: '', brontelSecret: '' });
