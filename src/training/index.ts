export { ModalTrainings } from './list/ModalTrainings';
export { trainingTable } from './trainingTable';
