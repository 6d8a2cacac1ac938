export { setTrainingFlipAnimationStep } from './trainingScreen.slice';
