import { createAction } from '@reduxjs/toolkit';
import type { SquadPlayer, Team, TransferRequest } from '../../protocol';

export const setTeamProfileSquadPlayers = createAction<SquadPlayer[]>('set_team_profile_squad_players');
export const setTeamProfileTeam = createAction<Team>('set_team_profile_team');
export const setTeamProfileJoinTeamEnabled = createAction<boolean>('set_team_profile_join_team_enabled');
export const setTeamProfileRejoinBlocked = createAction<boolean>('set_team_profile_rejoin_blocked');
export const setTeamProfileTransferRequests = createAction<TransferRequest[]>('set_team_profile_transfer_requests');
/** These two name the request by its player's id. */
export const setTeamProfileTransferRequestExpired = createAction<number>('set_team_profile_transfer_request_expired');
export const setTeamProfileTransferRequestRejected = createAction<number>('set_team_profile_transfer_request_rejected');
export const setTeamProfileTransferRequestPending = createAction<boolean>('set_team_profile_transfer_request_pending');
export const resetTeamProfileReducer = createAction('reset_team_profile_reducer');
export const setTeamProfileKickReason = createAction<boolean>('set_team_profile_kick_reason');
export const setTeamProfileTransferTeam = createAction<number>('set_team_profile_transfer_team');
export const setTeamProfileTransferPlayer = createAction<number>('set_team_profile_transfer_player');
export const setTeamProfileEditLogo = createAction<boolean>('set_team_profile_edit_logo');
export const setTeamKitEdit = createAction<boolean>('set_team_kit_edit');
export const setTeamProfileConfirmTransfer = createAction<boolean>('set_team_profile_confirm_transfer');
export const setTeamProfileConfirmApply = createAction<boolean>('set_team_profile_confirm_apply');
export const setTeamProfileEditSettings = createAction<boolean>('set_team_profile_edit_settings');
export const setTeamProfileEditDetails = createAction<boolean>('set_team_profile_edit_details');
export const setTeamProfileSettingsCaptainTooltip = createAction<boolean>('set_team_profile_settings_captain_tooltip');
export const toggleTeamProfileReport = createAction<boolean>('toogle_team_profile_report');
export const setManagerMenuPlayerId = createAction<number>('set_manager_menu_player_id');
export const toggleInviteRequestButtonsLoading = createAction<boolean>('toogle_invite_request_buttons_loading');
export const toggleTeamProfileShowMergeInfo = createAction<boolean>('toggle_team_profile_show_merge_info');
export const toggleTeamProfileIsTeamMergeConfirmed = createAction<boolean>(
  'toggle_team_profile_is_team_merge_confirmed',
);
/** Asks the open profile to load again. */
export const updateTeamProfile = createAction('update_team_profile');
