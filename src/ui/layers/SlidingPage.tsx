import type { ReactNode } from 'react';
import { AnimatedOverlay, type AnimatedOverlayProps } from './AnimatedOverlay';
import { type Nothing, useLingering } from '../useLingering';

interface SlidingPageProps<Subject> extends Pick<AnimatedOverlayProps, 'isCovered'> {
  /** The data of the page; without any it is closed. */
  subject: Subject | Nothing;
  children: (subject: Subject) => ReactNode;
}

/** A page over a modal. Its content is only mounted while it is visible. */
export function SlidingPage<Subject>({ subject, isCovered, children }: SlidingPageProps<Subject>) {
  const shown = useLingering(subject);
  return (
    <AnimatedOverlay isVisible={Boolean(subject)} isCovered={isCovered}>
      {shown ? children(shown) : null}
    </AnimatedOverlay>
  );
}
