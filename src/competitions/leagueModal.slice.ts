import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setterOf } from '../core/slices/setters';
import type { RankingTeam, Round, TeamMap } from '../protocol';

export type LeagueTab = 'RANKINGS' | 'MATCHES';

export interface LeagueModal {
  rankings: RankingTeam[];
  matchdays: Round[];
  teams: TeamMap;
  selectedMatchday: number;
  /** The rules are shown. */
  leagueInfo: boolean;
  /** The tabs whose data has arrived. */
  dataLoaded: LeagueTab[];
}

const initialState: LeagueModal = {
  rankings: [],
  matchdays: [],
  teams: {},
  selectedMatchday: 0,
  leagueInfo: false,
  dataLoaded: [],
};

const set = setterOf<LeagueModal>();

const leagueModal = createSlice({
  name: 'leagueModal',
  initialState,
  reducers: {
    setLeagueModalRankings: set('rankings'),
    setLeagueModalMatchdays(state, { payload }: PayloadAction<Pick<LeagueModal, 'matchdays' | 'selectedMatchday'>>) {
      state.matchdays = payload.matchdays;
      state.selectedMatchday = payload.selectedMatchday;
    },
    setLeagueModalTeams: set('teams'),
    changeLeagueModalSelectedMatchday: set('selectedMatchday'),
    toggleLeagueModalLeagueInfo: set('leagueInfo'),
    updateLeagueModalDataLoaded(state, { payload }: PayloadAction<LeagueTab>) {
      state.dataLoaded.push(payload);
    },
    resetLeagueModalReducer: () => initialState,
  },
});

export const leagueModalReducer = leagueModal.reducer;
export const {
  setLeagueModalRankings,
  setLeagueModalMatchdays,
  setLeagueModalTeams,
  changeLeagueModalSelectedMatchday,
  toggleLeagueModalLeagueInfo,
  updateLeagueModalDataLoaded,
  resetLeagueModalReducer,
} = leagueModal.actions;
