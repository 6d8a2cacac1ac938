import { createAction } from '@reduxjs/toolkit';

// Actions of the teams' pages that emblems and other features dispatch.

export const resetTeamProfileReducer = createAction('reset_team_profile_reducer');
export const setTeamKitEdit = createAction<boolean>('set_team_kit_edit');
export const setTeamProfileSettingsCaptainTooltip = createAction<boolean>('set_team_profile_settings_captain_tooltip');
export const toggleTeamProfileReport = createAction<boolean>('toogle_team_profile_report');
export const setSearchedTeamName = createAction<string>('set_searched_team_name');
