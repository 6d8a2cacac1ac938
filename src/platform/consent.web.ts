import type { ConsentInfo, ConsentMap } from './consent';
import { answerOf, recordCall } from './standIn';

export type { ConsentInfo, ConsentMap };

export const requestConsentInfo = async (): Promise<ConsentInfo> => {
  recordCall('consent', 'requestConsentInfo');
  const answer = answerOf('consent') ?? 'notRequired';
  if (answer === 'fail') throw new Error('The consent form cannot be reached');
  return { status: answer, isFormAvailable: answer === 'required' || answer === 'obtained' };
};

export const showConsentForm = async () => recordCall('consent', 'showConsentForm');

export const getUserConsentMap = async (): Promise<ConsentMap> => {
  const isAllowed = (purpose: keyof ConsentMap) => !answerOf('consentRefused')?.includes(purpose);
  return {
    ad_personalization: isAllowed('ad_personalization'),
    analytics_storage: isAllowed('analytics_storage'),
    ad_storage: isAllowed('ad_storage'),
    ad_user_data: isAllowed('ad_user_data'),
  };
};
