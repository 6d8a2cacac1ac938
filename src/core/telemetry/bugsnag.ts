import { notify, setUser, type ReportMetadata } from '../../platform/crashReports';

/** A failed request carries itself along, token included; only what describes the failure may leave the phone. */
const describe = (error: unknown) => {
  if (!(error instanceof Error)) return new Error(String(error));
  const { name, message, stack } = error;
  return Object.assign(new Error(message), { name, stack });
};

export const bugsnag = {
  notify: (error: unknown, metadata?: ReportMetadata) => notify(describe(error), metadata),
  setUser,
};
