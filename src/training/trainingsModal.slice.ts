import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';

export interface TrainingsModal {
  /** The rules are shown. */
  trainingsInfo: boolean;
}

const initialState: TrainingsModal = { trainingsInfo: false };

const trainingsModal = createSlice({
  name: 'trainingsModal',
  initialState,
  reducers: {
    toggleModalTrainingsInfo: setterOf<TrainingsModal>()('trainingsInfo'),
    resetModalTrainingsReducer: () => initialState,
  },
});

export const trainingsModalReducer = trainingsModal.reducer;
export const { toggleModalTrainingsInfo, resetModalTrainingsReducer } = trainingsModal.actions;
