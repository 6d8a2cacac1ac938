import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { isKept } from './keptPictures';

/**
 * Browsers load each picture by itself; these appear when the last of them has come, and their animations begin only then. As long
 * as one is missing none is seen, so what can be read or pressed does not belong here.
 */
export function Together({ children }: PropsWithChildren) {
  const group = useRef<HTMLDivElement>(null);
  const [isComplete, setIsComplete] = useState(false);

  useLayoutEffect(() => {
    const box = group.current;
    const pictures = Array.from(box?.querySelectorAll('img') ?? []);
    if (pictures.every(({ src }) => isKept(src))) return setIsComplete(true);
    const gather = () =>
      void Promise.all(pictures.map((picture) => picture.decode())).then(
        () => setIsComplete(true),
        // One has failed: it loads again by itself, and reports then.
        () => undefined,
      );
    gather();
    box?.addEventListener('load', gather, true);
    return () => box?.removeEventListener('load', gather, true);
  }, []);

  return (
    <div ref={group} style={{ display: isComplete ? 'contents' : 'none' }}>
      {children}
    </div>
  );
}
