import { addModal, dispatch, type ModalEntry, ModalTypes, readState, unshiftModal } from '../../core';
import type { UserEvent, UserNotice } from '../../protocol';

/** The modal that tells the player of an event and acknowledges it; null for what has none, or not only one. */
export const eventModal = (event: UserEvent): ModalEntry | null => {
  const { id } = event;
  switch (event.type) {
    case 2:
      return { type: ModalTypes.CompetitionReward, data: event };
    case 4:
      return { type: ModalTypes.BecameCaptain, data: { id, team: event.team } };
    case 6:
      return { type: ModalTypes.NationalTeamSelected, data: { eventId: id, team: event.team } };
    case 7:
      return { type: ModalTypes.MissionsCompleted, data: { id } };
    case 8:
      return { type: ModalTypes.MissionsRaffleWin, data: { id, rewards: event.rewards } };
    case 9:
      return { type: ModalTypes.TransferApproved, data: { eventId: id, team: event.team, captain: event.captain } };
    default:
      return null;
  }
};

const WEBSHOP_PURCHASE = 5;

export const noticeModal = (userNotice: UserNotice): ModalEntry => ({
  type: userNotice.type === WEBSHOP_PURCHASE ? ModalTypes.WebshopPurchaseNotice : ModalTypes.UserNotice,
  data: { userNotice },
});

/** The server lists an event until the player has acknowledged it; in the queue it waits once. */
const isNotWaiting = ({ type, data }: ModalEntry) =>
  !readState().modalSystem.modals.some(
    (waiting) => waiting.type === type && JSON.stringify(waiting.data) === JSON.stringify(data),
  );

export const queueModals = (...entries: (ModalEntry | null)[]) =>
  entries.forEach((entry) => entry && isNotWaiting(entry) && dispatch(addModal(entry)));

/** Notices come after everything else. */
export const queueNotices = (userNotices: readonly UserNotice[]) =>
  userNotices
    .map(noticeModal)
    .filter(isNotWaiting)
    .forEach((entry) => dispatch(unshiftModal(entry)));

const KICKED_OUT = 3;
const TEAM_MERGED = 11;

/** Why the player has no team, or another one. */
export const teamNews = (userEvents: readonly UserEvent[], hasActiveTeam: boolean): ModalEntry[] => {
  const kickedOut = userEvents.find((event) => event.type === KICKED_OUT);
  const merged = userEvents.find((event) => event.type === TEAM_MERGED);
  return [
    ...(kickedOut ? [{ type: ModalTypes.KickedOut, data: { ...kickedOut, hasActiveTeam } }] : []),
    ...(merged ? [{ type: ModalTypes.TeamMerged, data: merged }] : []),
  ];
};
