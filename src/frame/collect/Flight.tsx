import { Lottie, type LottieProps } from '../../ui';

export const Flight = (props: Omit<LottieProps, 'ref'>) => <Lottie autoPlay {...props} />;
