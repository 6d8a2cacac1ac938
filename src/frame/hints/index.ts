export * from './AnimatedTouch';
export * from './HintTarget';
export * from './ModalBackground';
export * from './Spotlight';
