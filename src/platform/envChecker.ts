import { requireOptionalNativeModule } from 'expo';

const envChecker = requireOptionalNativeModule<{ getEnv: () => Promise<string> }>('EnvChecker');

/** "TESTFLIGHT" on an installation from TestFlight, any other text elsewhere. */
export const getEnv = async (): Promise<string> => (envChecker ? envChecker.getEnv() : '');
