import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import type { CompetitionEntry, CompetitionTraining } from '../protocol';

export interface CompetitionsModal {
  /** A competition, or the list of trainings where their card was pressed. */
  selectedCompetition: CompetitionEntry | CompetitionTraining[] | null;
}

const initialState: CompetitionsModal = { selectedCompetition: null };

const competitionsModal = createSlice({
  name: 'competitionsModal',
  initialState,
  reducers: {
    toggleCompetitionsModalSelectedCompetition: setterOf<CompetitionsModal>()('selectedCompetition'),
    resetCompetitionsModalReducer: () => initialState,
  },
});

export const competitionsModalReducer = competitionsModal.reducer;
export const { toggleCompetitionsModalSelectedCompetition, resetCompetitionsModalReducer } = competitionsModal.actions;
