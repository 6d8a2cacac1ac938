import { createAction } from '@reduxjs/toolkit';
import type { Team } from '../../protocol';

export const setTakeOverTeamName = createAction<string>('set_take_over_team_name');
export const setTakeOverTeamMinRequiredLevel = createAction<number>('set_take_over_team_min_required_level');
export const setTakeOverTeamStatus = createAction<Team['status']>('set_take_over_team_status');
export const setTakeOverTeamError = createAction<string>('set_take_over_team_error');
export const toggleTakeOverTeamEditLogo = createAction<boolean>('toggle_take_over_team_edit_logo');
export const resetTakeOverTeamReducer = createAction('reset_take_over_team_reducer');
