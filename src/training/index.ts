export { ModalTrainings } from './list/ModalTrainings';
export { TrainingScreen } from './TrainingScreen';
export { setTrainingFlipAnimationStep } from './trainingScreen.slice';
export { trainingTable } from './trainingTable';
