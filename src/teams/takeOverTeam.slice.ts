import { createReducer } from '@reduxjs/toolkit';
import * as actions from '../core/actions/takeOverTeam';
import { addSetters } from '../core/slices/setters';
import type { Team } from '../protocol';
import { TEAM_NAME_VALIDATION_ERRORS } from './founding/teamName';

export interface TakeOverTeam {
  editLogo: boolean;
  name: string;
  minRequiredLevel: number;
  status: Team['status'];
  /** What is wrong with the name; empty when nothing is. */
  error: string;
}

const initialState: TakeOverTeam = {
  editLogo: false,
  name: '',
  minRequiredLevel: 0,
  status: 'open',
  error: TEAM_NAME_VALIDATION_ERRORS[0],
};

export const takeOverTeamReducer = createReducer(initialState, (builder) => {
  addSetters(builder, {
    editLogo: actions.toggleTakeOverTeamEditLogo,
    name: actions.setTakeOverTeamName,
    minRequiredLevel: actions.setTakeOverTeamMinRequiredLevel,
    status: actions.setTakeOverTeamStatus,
    error: actions.setTakeOverTeamError,
  });
  builder.addCase(actions.resetTakeOverTeamReducer, () => initialState);
});
