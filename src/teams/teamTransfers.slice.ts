import { createReducer } from '@reduxjs/toolkit';
import * as actions from '../core/actions/teamTransfers';
import { copyKnownKeys } from '../core/slices/copyKnownKeys';
import { addSetters } from '../core/slices/setters';
import type { SearchFilters } from '../protocol';

export interface TeamTransfers {
  searchedTeamName: string;
  /** The options that the server offers. */
  teamFilters: SearchFilters | null;
  /** The choices being edited. */
  filters: actions.TeamFilters;
  /** The choices applied: the teams are searched again whenever this record is replaced, even by an equal one. */
  finalFilters: actions.TeamFilters;
  isTeamFilterMenu: boolean;
  chosenTeamFilterMenu: actions.TeamFilterType | null;
}

const noFilters: actions.TeamFilters = { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 };

const initialState: TeamTransfers = {
  searchedTeamName: '',
  teamFilters: null,
  filters: noFilters,
  finalFilters: noFilters,
  isTeamFilterMenu: false,
  chosenTeamFilterMenu: null,
};

export const teamTransfersReducer = createReducer(initialState, (builder) => {
  addSetters(builder, {
    searchedTeamName: actions.setSearchedTeamName,
    teamFilters: actions.setSearchTeamFilters,
    isTeamFilterMenu: actions.toggleSearchTeamFiltersMenu,
    chosenTeamFilterMenu: actions.chooseTeamFilterMenu,
  });
  builder
    .addCase(actions.updateJoinTeamFilters, (state, { payload }) => copyKnownKeys(state.filters, payload))
    .addCase(actions.setTeamFilters, (state) => {
      state.finalFilters = state.filters;
    })
    .addCase(actions.removeSearchTeamFilter, (state, { payload }) => {
      copyKnownKeys(state.finalFilters, { [payload]: 0 });
      copyKnownKeys(state.filters, { [payload]: 0 });
    })
    .addCase(actions.resetSearchTeamFilters, (state) => {
      state.searchedTeamName = '';
      state.isTeamFilterMenu = false;
      state.filters = noFilters;
      state.finalFilters = noFilters;
    });
});
