import type { Team } from '../../protocol';
import { creator } from './creator';

export const setTakeOverTeamName = creator<string>('set_take_over_team_name');
export const setTakeOverTeamMinRequiredLevel = creator<number>('set_take_over_team_min_required_level');
export const setTakeOverTeamStatus = creator<Team['status']>('set_take_over_team_status');
export const setTakeOverTeamError = creator<string>('set_take_over_team_error');
export const toggleTakeOverTeamEditLogo = creator<boolean>('toggle_take_over_team_edit_logo');
export const resetTakeOverTeamReducer = creator('reset_take_over_team_reducer');
