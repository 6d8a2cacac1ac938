export * from './document';
export { Lottie, preloadLottie } from './Lottie';
export type { LottieHandle, LottieProps } from './types';
