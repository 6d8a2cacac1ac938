import { createAction, createReducer } from '@reduxjs/toolkit';
import {
  addSetters,
  type Loadable,
  resetTeamProfileReducer,
  setTeamKitEdit,
  setTeamProfileSettingsCaptainTooltip,
  stamped,
  type Stamped,
  toggleTeamProfileReport,
} from '../core';
import type { SquadPlayer, Team, TransferRequest } from '../protocol';
import { captainOf } from './captainRule';

export type MemberRequest = Stamped<TransferRequest> & { approved: boolean; rejected: boolean };

const initialState = {
  squadPlayers: [] as SquadPlayer[],
  team: {} as Loadable<Team>,
  transferRequests: [] as MemberRequest[],
  /** The player has applied to this team. */
  transferRequestPending: false,
  kickReason: false,
  editLogo: false,
  confirmTransfer: false,
  confirmApply: false,
  editSettings: false,
  editDetails: false,
  editKit: false,
  /** The member whose captain's menu is open. */
  managerMenuPlayerId: 0,
  /** The team and the player whose profiles are open inside the transfers modal. */
  transferTeamId: 0,
  transferPlayerId: 0,
  joinTeamEnabled: false,
  rejoinBlocked: false,
  settingsCaptainTooltip: false,
  reportProfile: false,
  inviteRequestButtonsLoading: false,
  showMergeInfo: false,
  /** How many decisions the player has made about this team: a squad that was asked for before the last one is out of date. */
  decisions: 0,
};

/** The pages on which a captain manages his team. */
const captainsPages = {
  managerMenuPlayerId: 0,
  kickReason: false,
  editSettings: false,
  editDetails: false,
  editLogo: false,
  editKit: false,
};

const requestsOf = ({ transferRequests }: typeof initialState, userId: number) =>
  transferRequests.filter(({ user }) => user.id === userId);

export const setTeamProfileSquadPlayers = createAction<SquadPlayer[]>('set_team_profile_squad_players');
export const setTeamProfileTeam = createAction<Team>('set_team_profile_team');
export const setTeamProfileJoinTeamEnabled = createAction<boolean>('set_team_profile_join_team_enabled');
export const setTeamProfileRejoinBlocked = createAction<boolean>('set_team_profile_rejoin_blocked');
export const setTeamProfileTransferRequests = createAction<TransferRequest[]>('set_team_profile_transfer_requests');
/** The payload is the id of the player who has sent the request. */
export const setTeamProfileTransferRequestExpired = createAction<number>('set_team_profile_transfer_request_expired');
export const setTeamProfileTransferRequestRejected = createAction<number>('set_team_profile_transfer_request_rejected');
export const setTeamProfileTransferRequestApproved = createAction<number>('set_team_profile_transfer_request_approved');
export const setTeamProfileTransferRequestPending = createAction<boolean>('set_team_profile_transfer_request_pending');
export const setTeamProfileKickReason = createAction<boolean>('set_team_profile_kick_reason');
export const setTeamProfileTransferTeam = createAction<number>('set_team_profile_transfer_team');
export const setTeamProfileTransferPlayer = createAction<number>('set_team_profile_transfer_player');
export const setTeamProfileEditLogo = createAction<boolean>('set_team_profile_edit_logo');
export const setTeamProfileConfirmTransfer = createAction<boolean>('set_team_profile_confirm_transfer');
export const setTeamProfileConfirmApply = createAction<boolean>('set_team_profile_confirm_apply');
export const setTeamProfileEditSettings = createAction<boolean>('set_team_profile_edit_settings');
export const setTeamProfileEditDetails = createAction<boolean>('set_team_profile_edit_details');
export const setManagerMenuPlayerId = createAction<number>('set_manager_menu_player_id');
export const countTeamDecision = createAction('count_team_decision');
export const toggleInviteRequestButtonsLoading = createAction<boolean>('toogle_invite_request_buttons_loading');
export const toggleTeamProfileShowMergeInfo = createAction<boolean>('toggle_team_profile_show_merge_info');

export const teamProfileReducer = createReducer(initialState, (builder) => {
  addSetters(builder, {
    team: setTeamProfileTeam,
    transferRequestPending: setTeamProfileTransferRequestPending,
    kickReason: setTeamProfileKickReason,
    editLogo: setTeamProfileEditLogo,
    confirmTransfer: setTeamProfileConfirmTransfer,
    confirmApply: setTeamProfileConfirmApply,
    editSettings: setTeamProfileEditSettings,
    editDetails: setTeamProfileEditDetails,
    editKit: setTeamKitEdit,
    managerMenuPlayerId: setManagerMenuPlayerId,
    transferTeamId: setTeamProfileTransferTeam,
    transferPlayerId: setTeamProfileTransferPlayer,
    joinTeamEnabled: setTeamProfileJoinTeamEnabled,
    rejoinBlocked: setTeamProfileRejoinBlocked,
    settingsCaptainTooltip: setTeamProfileSettingsCaptainTooltip,
    reportProfile: toggleTeamProfileReport,
    inviteRequestButtonsLoading: toggleInviteRequestButtonsLoading,
    showMergeInfo: toggleTeamProfileShowMergeInfo,
  });
  builder
    .addCase(setTeamProfileSquadPlayers, (state, { payload }) => {
      // They go with the post.
      if (captainOf(payload) !== captainOf(state.squadPlayers)) Object.assign(state, captainsPages);
      state.squadPlayers = payload;
      // Whoever has left the team takes his menu with him, and the page for kicking him.
      if (!payload.some(({ user }) => user.id === state.managerMenuPlayerId)) {
        state.managerMenuPlayerId = 0;
        state.kickReason = false;
      }
    })
    .addCase(setTeamProfileTransferRequests, (state, { payload }) => {
      state.transferRequests = payload.map((request) => ({ ...stamped(request), approved: false, rejected: false }));
    })
    .addCase(setTeamProfileTransferRequestExpired, (state, { payload }) => {
      for (const request of requestsOf(state, payload)) request.expiresIn = 0;
    })
    .addCase(setTeamProfileTransferRequestRejected, (state, { payload }) => {
      for (const request of requestsOf(state, payload)) request.rejected = true;
    })
    .addCase(setTeamProfileTransferRequestApproved, (state, { payload }) => {
      for (const request of requestsOf(state, payload)) request.approved = true;
    })
    .addCase(countTeamDecision, (state) => {
      state.decisions += 1;
    })
    .addCase(resetTeamProfileReducer, () => initialState);
});
