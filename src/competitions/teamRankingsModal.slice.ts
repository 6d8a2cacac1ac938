import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import type { RankingTeam } from '../protocol';

export type TeamRankingsTab = 'NATIONAL' | 'GLOBAL';

export interface TeamRankingsModal {
  nationalRankings: RankingTeam[];
  globalRankings: RankingTeam[];
  /** The rules are shown. */
  teamRankingsInfo: boolean;
  /** The tabs whose table has been loaded. */
  dataLoaded: TeamRankingsTab[];
}

const initialState: TeamRankingsModal = {
  nationalRankings: [],
  globalRankings: [],
  teamRankingsInfo: false,
  dataLoaded: [],
};

const set = setterOf<TeamRankingsModal>();

const teamRankingsModal = createSlice({
  name: 'teamRankingsModal',
  initialState,
  reducers: {
    setModalTeamRankingsNationalRankings: set('nationalRankings'),
    setModalTeamRankingsGlobalRankings: set('globalRankings'),
    toggleModalTeamRankingsInfo: set('teamRankingsInfo'),
    updateModalTeamRankingsDataLoaded(state, { payload }: PayloadAction<TeamRankingsTab>) {
      state.dataLoaded.push(payload);
    },
    resetModalTeamRankingsReducer: () => initialState,
  },
});

export const teamRankingsModalReducer = teamRankingsModal.reducer;
export const {
  setModalTeamRankingsNationalRankings,
  setModalTeamRankingsGlobalRankings,
  toggleModalTeamRankingsInfo,
  updateModalTeamRankingsDataLoaded,
  resetModalTeamRankingsReducer,
} = teamRankingsModal.actions;
