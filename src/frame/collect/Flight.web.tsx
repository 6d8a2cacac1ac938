import { type LottieProps, PictureMotion } from '../../ui';

/** The browser animates the pictures itself, so the flight stays smooth while React renders. */
export const Flight = (props: Omit<LottieProps, 'ref'>) => <PictureMotion autoPlay {...props} />;
