export { builtOnce } from './builtOnce';
export * from './document';
export { Lottie, preloadLottie } from './Lottie';
export { PictureMotion } from './PictureMotion';
export type { LottieHandle, LottieProps } from './types';
