export { ModalTrainings } from './list/ModalTrainings';
export { setTrainingFlipAnimationStep } from './trainingScreen.slice';
export { trainingTable } from './trainingTable';
