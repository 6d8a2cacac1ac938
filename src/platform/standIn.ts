/** What a test can make the browser's stand-ins answer; what is left out goes well. */
export interface Answers {
  platform?: 'android' | 'ios';
  facebook?: 'cancel' | 'fail';
  /** The player signs in, but keeps the friends list to himself. */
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
  /** Lets a service report something of its own accord: `raise('attribution.deepLink', { … })`. */
  raise: (event: string, data?: unknown) => void;
}

declare global {
  interface Window {
    hoopvale?: Partial<StandIns>;
  }
}

const listeners = new Map<string, Set<Listener>>();

// A test may have put its answers there before the page's own code runs.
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
