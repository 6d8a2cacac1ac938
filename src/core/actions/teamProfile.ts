import type { SquadPlayer, Team, TransferRequest } from '../../protocol';
import { creator } from './creator';

export const setTeamProfileSquadPlayers = creator<SquadPlayer[]>('set_team_profile_squad_players');
export const setTeamProfileTeam = creator<Team>('set_team_profile_team');
export const setTeamProfileJoinTeamEnabled = creator<boolean>('set_team_profile_join_team_enabled');
export const setTeamProfileRejoinBlocked = creator<boolean>('set_team_profile_rejoin_blocked');
export const setTeamProfileTransferRequests = creator<TransferRequest[]>('set_team_profile_transfer_requests');
/** These two name the request by its player's id. */
export const setTeamProfileTransferRequestExpired = creator<number>('set_team_profile_transfer_request_expired');
export const setTeamProfileTransferRequestRejected = creator<number>('set_team_profile_transfer_request_rejected');
export const setTeamProfileTransferRequestPending = creator<boolean>('set_team_profile_transfer_request_pending');
export const resetTeamProfileReducer = creator('reset_team_profile_reducer');
export const setTeamProfileKickReason = creator<boolean>('set_team_profile_kick_reason');
export const setTeamProfileTransferTeam = creator<number>('set_team_profile_transfer_team');
export const setTeamProfileTransferPlayer = creator<number>('set_team_profile_transfer_player');
export const setTeamProfileEditLogo = creator<boolean>('set_team_profile_edit_logo');
export const setTeamKitEdit = creator<boolean>('set_team_kit_edit');
export const setTeamProfileConfirmTransfer = creator<boolean>('set_team_profile_confirm_transfer');
export const setTeamProfileConfirmApply = creator<boolean>('set_team_profile_confirm_apply');
export const setTeamProfileEditSettings = creator<boolean>('set_team_profile_edit_settings');
export const setTeamProfileEditDetails = creator<boolean>('set_team_profile_edit_details');
export const setTeamProfileSettingsCaptainTooltip = creator<boolean>('set_team_profile_settings_captain_tooltip');
export const toggleTeamProfileReport = creator<boolean>('toogle_team_profile_report');
export const setManagerMenuPlayerId = creator<number>('set_manager_menu_player_id');
export const toggleInviteRequestButtonsLoading = creator<boolean>('toogle_invite_request_buttons_loading');
export const toggleTeamProfileShowMergeInfo = creator<boolean>('toggle_team_profile_show_merge_info');
export const toggleTeamProfileIsTeamMergeConfirmed = creator<boolean>('toggle_team_profile_is_team_merge_confirmed');
/** Asks the open profile to load again. */
export const updateTeamProfile = creator('update_team_profile');
