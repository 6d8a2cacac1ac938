import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import { emptyCup, setRounds, type CupState } from './cupState';

const set = setterOf<CupState>();

const cupModal = createSlice({
  name: 'cupModal',
  initialState: emptyCup,
  reducers: {
    setCupModalRounds: setRounds,
    setCupModalTeams: set('teams'),
    changeCupModalSelectedRound: set('selectedRound'),
    toggleCupModalCupInfo: set('cupInfo'),
    resetCupModalReducer: () => emptyCup,
  },
});

export const cupModalReducer = cupModal.reducer;
export const {
  setCupModalRounds,
  setCupModalTeams,
  changeCupModalSelectedRound,
  toggleCupModalCupInfo,
  resetCupModalReducer,
} = cupModal.actions;
