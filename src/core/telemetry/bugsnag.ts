import { notify, setUser, type ReportMetadata } from '../../platform/crashReports';

/** An Axios error holds the whole request, token included: only these fields may be reported. */
const describe = (error: unknown) => {
  if (!(error instanceof Error)) return new Error(String(error));
  const { name, message, stack } = error;
  return Object.assign(new Error(message), { name, stack });
};

export const bugsnag = {
  notify: (error: unknown, metadata?: ReportMetadata) => notify(describe(error), metadata),
  setUser,
};
