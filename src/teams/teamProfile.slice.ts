import { createReducer } from '@reduxjs/toolkit';
import * as actions from '../core/actions/teamProfile';
import type { Loadable } from '../core/slices/loadable';
import { addSetters } from '../core/slices/setters';
import { stamped, type Stamped } from '../core/slices/stamped';
import type { SquadPlayer, Team, TransferRequest } from '../protocol';

export type MemberRequest = Stamped<TransferRequest> & { rejected: boolean };

export interface TeamProfile {
  squadPlayers: SquadPlayer[];
  team: Loadable<Team>;
  transferRequests: MemberRequest[];
  /** The player has applied to this team. */
  transferRequestPending: boolean;
  kickReason: boolean;
  editLogo: boolean;
  confirmTransfer: boolean;
  confirmApply: boolean;
  editSettings: boolean;
  editDetails: boolean;
  editKit: boolean;
  /** The member whose captain's menu is open. */
  managerMenuPlayerId: number;
  /** The team and the player that the transfers list shows inside it. */
  transferTeamId: number;
  transferPlayerId: number;
  joinTeamEnabled: boolean;
  rejoinBlocked: boolean;
  settingsCaptainTooltip: boolean;
  reportProfile: boolean;
  inviteRequestButtonsLoading: boolean;
  /** Each increase makes the open profile load again. */
  triggerTeamProfileUpdate: number;
  showMergeInfo: boolean;
  isTeamMergeConfirmed: boolean;
}

const initialState: TeamProfile = {
  squadPlayers: [],
  team: {},
  transferRequests: [],
  transferRequestPending: false,
  kickReason: false,
  editLogo: false,
  confirmTransfer: false,
  confirmApply: false,
  editSettings: false,
  editDetails: false,
  editKit: false,
  managerMenuPlayerId: 0,
  transferTeamId: 0,
  transferPlayerId: 0,
  joinTeamEnabled: false,
  rejoinBlocked: false,
  settingsCaptainTooltip: false,
  reportProfile: false,
  inviteRequestButtonsLoading: false,
  triggerTeamProfileUpdate: 0,
  showMergeInfo: false,
  isTeamMergeConfirmed: false,
};

const requestsOf = ({ transferRequests }: TeamProfile, userId: number) =>
  transferRequests.filter(({ user }) => user.id === userId);

export const teamProfileReducer = createReducer(initialState, (builder) => {
  addSetters(builder, {
    squadPlayers: actions.setTeamProfileSquadPlayers,
    team: actions.setTeamProfileTeam,
    transferRequestPending: actions.setTeamProfileTransferRequestPending,
    kickReason: actions.setTeamProfileKickReason,
    editLogo: actions.setTeamProfileEditLogo,
    confirmTransfer: actions.setTeamProfileConfirmTransfer,
    confirmApply: actions.setTeamProfileConfirmApply,
    editSettings: actions.setTeamProfileEditSettings,
    editDetails: actions.setTeamProfileEditDetails,
    editKit: actions.setTeamKitEdit,
    managerMenuPlayerId: actions.setManagerMenuPlayerId,
    transferTeamId: actions.setTeamProfileTransferTeam,
    transferPlayerId: actions.setTeamProfileTransferPlayer,
    joinTeamEnabled: actions.setTeamProfileJoinTeamEnabled,
    rejoinBlocked: actions.setTeamProfileRejoinBlocked,
    settingsCaptainTooltip: actions.setTeamProfileSettingsCaptainTooltip,
    reportProfile: actions.toggleTeamProfileReport,
    inviteRequestButtonsLoading: actions.toggleInviteRequestButtonsLoading,
    showMergeInfo: actions.toggleTeamProfileShowMergeInfo,
    isTeamMergeConfirmed: actions.toggleTeamProfileIsTeamMergeConfirmed,
  });
  builder
    .addCase(actions.setTeamProfileTransferRequests, (state, { payload }) => {
      const now = Date.now();
      state.transferRequests = payload.map((request) => ({ ...stamped(request, now), rejected: false }));
    })
    .addCase(actions.setTeamProfileTransferRequestExpired, (state, { payload }) => {
      for (const request of requestsOf(state, payload)) request.expiresIn = 0;
    })
    .addCase(actions.setTeamProfileTransferRequestRejected, (state, { payload }) => {
      for (const request of requestsOf(state, payload)) request.rejected = true;
    })
    .addCase(actions.updateTeamProfile, (state) => {
      state.triggerTeamProfileUpdate += 1;
    })
    .addCase(actions.resetTeamProfileReducer, () => initialState);
});
