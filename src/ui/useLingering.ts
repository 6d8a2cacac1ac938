import { useState } from 'react';
import { useTimeout } from '../core';

export type Nothing = false | 0 | null;

/** Returns the subject, and for `closingTime` after it is gone the last one, so that its page can slide away with its content. */
export const useLingering = <Subject>(subject: Subject | Nothing, closingTime = 300) => {
  const [last, setLast] = useState(subject);
  if (subject && subject !== last) setLast(subject);
  useTimeout(() => setLast(subject), !subject && closingTime, subject);
  return subject || last;
};
