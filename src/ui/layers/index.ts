export * from './AndroidBackPressEventCatcher';
export * from './AnimatedOverlay';
export { Coverable } from './Coverable';
export { Layer } from './Layer';
export * from './ModalGround';
export { Cover, Shield } from './Shield';
export * from './SlidingPage';
