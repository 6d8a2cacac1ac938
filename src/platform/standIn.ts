/** The answers that a test can set for the browser's stand-ins; by default everything succeeds. */
export interface Answers {
  platform?: 'android' | 'ios';
  facebook?: 'cancel' | 'fail';
  /** The player signs in, but does not share his friends. */
  facebookFriends?: 'refuse';
  google?: 'cancel' | 'fail';
  apple?: 'cancel' | 'fail';
  notifications?: 'refuse';
  tracking?: 'refuse' | 'undecided';
  consent?: 'required' | 'obtained' | 'unknown' | 'fail';
  /** The purposes refused in the consent form, as the consent map names them. */
  consentRefused?: readonly string[];
  links?: 'fail';
  share?: 'fail';
  rating?: 'unavailable';
  env?: string;
}

export interface Call {
  service: string;
  method: string;
  args: unknown[];
}

type Listener = (data: unknown) => void;

interface StandIns {
  calls: Call[];
  answers: Answers;
  /** Raises an event of a service: `raise('attribution.deepLink', { … })`. */
  raise: (event: string, data?: unknown) => void;
}

declare global {
  interface Window {
    hoopvale?: Partial<StandIns>;
  }
}

const listeners = new Map<string, Set<Listener>>();

// A test may have set its answers before this code runs.
const standIns: StandIns = {
  calls: [],
  answers: {},
  ...window.hoopvale,
  raise: (event, data) => listeners.get(event)?.forEach((listener) => listener(data)),
};
window.hoopvale = standIns;

export const recordCall = (service: string, method: string, ...args: unknown[]) => {
  standIns.calls.push({ service, method, args });
};

export const answerOf = <Name extends keyof Answers>(name: Name): Answers[Name] => standIns.answers[name];

export const onRaised = (event: string, listener: Listener) => {
  const own = listeners.get(event) ?? new Set();
  listeners.set(event, own.add(listener));
  return () => {
    own.delete(listener);
  };
};
