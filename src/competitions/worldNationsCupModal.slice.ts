import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import { emptyCup, setRounds, type CupState } from './cupState';

const set = setterOf<CupState>();

const worldNationsCupModal = createSlice({
  name: 'worldNationsCupModal',
  initialState: emptyCup,
  reducers: {
    setWorldNationsCupModalRounds: setRounds,
    setWorldNationsCupModalTeams: set('teams'),
    changeWorldNationsCupModalSelectedRound: set('selectedRound'),
    toggleWorldNationsCupModalCupInfo: set('cupInfo'),
    resetWorldNationsCupModalReducer: () => emptyCup,
  },
});

export const worldNationsCupModalReducer = worldNationsCupModal.reducer;
export const {
  setWorldNationsCupModalRounds,
  setWorldNationsCupModalTeams,
  changeWorldNationsCupModalSelectedRound,
  toggleWorldNationsCupModalCupInfo,
  resetWorldNationsCupModalReducer,
} = worldNationsCupModal.actions;
