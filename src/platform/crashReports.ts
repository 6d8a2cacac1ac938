import { logOnce } from './log';
import { BUGSNAG_API_KEY, ENV_NAME } from './settings';

export type ReportMetadata = Record<string, Record<string, unknown>>;

/** A guest's device id is enough to sign in, and it is part of some requests' queries. */
const withoutQuery = ({ metadata }: { metadata: Record<string, unknown> }) => {
  if (typeof metadata.url === 'string') metadata.url = metadata.url.split('?', 1)[0];
};

const start = () => {
  if (!BUGSNAG_API_KEY) {
    logOnce('Bugsnag is off: EXPO_PUBLIC_BUGSNAG_API_KEY not set.');
    return null;
  }
  // Required here, not at first use, so that errors before the first view are caught too.
  const { default: Bugsnag }: typeof import('@bugsnag/expo') = require('@bugsnag/expo');
  return Bugsnag.start({
    apiKey: BUGSNAG_API_KEY,
    onBreadcrumb: withoutQuery,
    ...(ENV_NAME && { releaseStage: ENV_NAME }),
  });
};

const client = start();

/** The report has a section for each key of the metadata. */
export const notify = (error: Error | string, metadata: ReportMetadata = {}): void => {
  client?.notify(error, (event) => {
    for (const [section, values] of Object.entries(metadata)) event.addMetadata(section, values);
  });
};

export const setUser = (id: string, email?: string, name?: string): void => {
  client?.setUser(id, email, name);
};
