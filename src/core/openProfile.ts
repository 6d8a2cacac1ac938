import type { Id } from '../protocol';
import { addModal, ModalTypes } from './slices/modalSystem';
import { dispatch } from './state';

export const openPlayerProfile = (profileId: Id) =>
  dispatch(addModal({ type: ModalTypes.PlayerProfile, data: { profileId } }));

export const openTeamProfile = (teamId: Id, isNationalTeam = false) => {
  const type = isNationalTeam ? ModalTypes.NationalTeamProfile : ModalTypes.TeamProfile;
  return dispatch(addModal({ type, data: { teamId } }));
};
