import { createSlice } from '@reduxjs/toolkit';
import type { Layout } from '../core/slices/animatedItems';
import type { Loadable } from '../core/slices/loadable';
import { setterOf } from '../core/slices/setters';
import type { SquadPlayer, Team } from '../protocol';

export interface NationalTeamProfile {
  squadPlayers: SquadPlayer[];
  team: Loadable<Team>;
  switchTeamBtnLayout: Layout | null;
}

const initialState: NationalTeamProfile = { squadPlayers: [], team: {}, switchTeamBtnLayout: null };

const set = setterOf<NationalTeamProfile>();

const nationalTeamProfile = createSlice({
  name: 'nationalTeamProfile',
  initialState,
  reducers: {
    setNationalTeamProfileSquadPlayers: set('squadPlayers'),
    setNationalTeamProfileTeam: set('team'),
    setSwitchTeamBtnLayout: set('switchTeamBtnLayout'),
    resetNationalTeamProfileReducer: () => initialState,
  },
});

export const nationalTeamProfileReducer = nationalTeamProfile.reducer;
export const {
  setNationalTeamProfileSquadPlayers,
  setNationalTeamProfileTeam,
  setSwitchTeamBtnLayout,
  resetNationalTeamProfileReducer,
} = nationalTeamProfile.actions;
