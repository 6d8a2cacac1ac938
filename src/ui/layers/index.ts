export * from './AndroidBackPressEventCatcher';
export * from './AnimatedOverlay';
export { Coverable } from './Coverable';
export { Layer } from './Layer';
export * from './ModalGround';
export { Cover, DOUBLE_TAP, Shield } from './Shield';
export * from './SlidingPage';
