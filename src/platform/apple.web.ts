import type { AppleCredential, AppleName } from './apple';
import { platform } from './device';
import { playerOfWindow } from './playerOfWindow';
import { answerOf, onRaised, recordCall } from './standIn';

export type { AppleCredential, AppleName };

export const isAppleSignInAvailable = async () => platform === 'ios';

export const signInWithApple = async (): Promise<AppleCredential | null> => {
  recordCall('apple', 'signInWithApple');
  const answer = answerOf('apple');
  if (answer === 'fail') throw new Error('Login with Apple failed');
  if (answer === 'cancel') return null;
  const name = playerOfWindow || 'player';
  return { user: name, authorizationCode: `sandbox-apple-${name}`, fullName: null, email: `${name}@example.com` };
};

/** Raised as "apple.revoked". */
export const onAppleCredentialRevoked = (listener: () => void) => onRaised('apple.revoked', listener);
