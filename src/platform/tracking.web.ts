import { answerOf, recordCall } from './standIn';
import type { TrackingPermission } from './tracking';

export type { TrackingPermission };

export const getTrackingPermission = async (): Promise<TrackingPermission> => {
  const answer = answerOf('tracking');
  if (answer === 'undecided') return 'undecided';
  return answer === 'refuse' ? 'denied' : 'granted';
};

export const requestTrackingPermission = async () => {
  recordCall('tracking', 'requestTrackingPermission');
  return answerOf('tracking') !== 'refuse';
};
