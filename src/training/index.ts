export { TrainingScreen } from './TrainingScreen';
export { setTrainingFlipAnimationStep } from './trainingScreen.slice';
