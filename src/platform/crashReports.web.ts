import type { ReportMetadata } from './crashReports';
import { recordCall } from './standIn';

export type { ReportMetadata };

export const notify = (error: Error | string, metadata: ReportMetadata = {}) => {
  console.warn('Reported:', error, metadata);
  recordCall('crashReports', 'notify', error instanceof Error ? error.message : error, metadata);
};

export const setUser = (id: string, email?: string, name?: string) =>
  recordCall('crashReports', 'setUser', id, email, name);
