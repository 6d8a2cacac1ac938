import { useEffect, useState } from 'react';

export type Nothing = false | 0 | null;

/** The subject, and after it the last one for as long as its page slides away. */
export const useLingering = <Subject>(subject: Subject | Nothing, closingTime = 300) => {
  const [last, setLast] = useState(subject);
  if (subject && subject !== last) setLast(subject);
  useEffect(() => {
    if (subject) return undefined;
    const timeout = setTimeout(() => setLast(subject), closingTime);
    return () => clearTimeout(timeout);
  }, [subject, closingTime]);
  return subject || last;
};
