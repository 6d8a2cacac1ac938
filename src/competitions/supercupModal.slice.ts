import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import type { Round, TeamMap } from '../protocol';

export interface SupercupModal {
  rounds: Round[];
  teams: TeamMap;
  /** The rules are shown. */
  supercupInfo: boolean;
}

const initialState: SupercupModal = { rounds: [], teams: {}, supercupInfo: false };

const set = setterOf<SupercupModal>();

const supercupModal = createSlice({
  name: 'supercupModal',
  initialState,
  reducers: {
    setModalSupercupRounds(state, { payload }: PayloadAction<{ rounds: Round[] }>) {
      state.rounds = payload.rounds;
    },
    setModalSupercupTeams: set('teams'),
    toggleModalSupercupSupercupInfo: set('supercupInfo'),
    resetModalSupercupReducer: () => initialState,
  },
});

export const supercupModalReducer = supercupModal.reducer;
export const {
  setModalSupercupRounds,
  setModalSupercupTeams,
  toggleModalSupercupSupercupInfo,
  resetModalSupercupReducer,
} = supercupModal.actions;
