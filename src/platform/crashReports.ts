import { logOnce } from './log';
import { BUGSNAG_API_KEY, ENV_NAME } from './settings';

export type ReportMetadata = Record<string, Record<string, unknown>>;

/** A guest signs in with his device's id alone, and the account's request carries it. */
const withoutQuery = ({ metadata }: { metadata: Record<string, unknown> }) => {
  if (typeof metadata.url === 'string') metadata.url = metadata.url.split('?', 1)[0];
};

const start = () => {
  if (!BUGSNAG_API_KEY) {
    logOnce('Bugsnag is off: EXPO_PUBLIC_BUGSNAG_API_KEY not set.');
    return null;
  }
  // Loaded only now, yet at once: it also has to catch what goes wrong before the first view.
  const { default: Bugsnag }: typeof import('@bugsnag/expo') = require('@bugsnag/expo');
  return Bugsnag.start({
    apiKey: BUGSNAG_API_KEY,
    onBreadcrumb: withoutQuery,
    ...(ENV_NAME && { releaseStage: ENV_NAME }),
  });
};

const client = start();

/** Each section of the metadata stands under its name in the report. */
export const notify = (error: Error | string, metadata: ReportMetadata = {}): void => {
  client?.notify(error, (event) => {
    for (const [section, values] of Object.entries(metadata)) event.addMetadata(section, values);
  });
};

export const setUser = (id: string, email?: string, name?: string): void => {
  client?.setUser(id, email, name);
};
