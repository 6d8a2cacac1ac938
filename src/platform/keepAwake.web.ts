import { recordCall } from './standIn';

export const keepAwake = () => {
  recordCall('keepAwake', 'keepAwake');
  return () => recordCall('keepAwake', 'release');
};
