import type { Id } from '../protocol';
import { openModal } from './openModal';
import { ModalTypes } from './slices/modalTypes';

export const openPlayerProfile = (profileId: Id) => openModal({ type: ModalTypes.PlayerProfile, data: { profileId } });

export const openTeamProfile = (teamId: Id, isNationalTeam = false) => {
  const type = isNationalTeam ? ModalTypes.NationalTeamProfile : ModalTypes.TeamProfile;
  return openModal({ type, data: { teamId } });
};
