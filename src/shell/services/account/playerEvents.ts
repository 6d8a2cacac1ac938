import {
  addModal,
  clearAllModals,
  dispatch,
  isCaptainOf,
  ModalTypes,
  OfferType,
  readState,
  requestAccount,
  updateAppAlerts,
  updatePendingTransferRequests,
  updateUserAccountItems,
  updateUserProfileItems,
  type UserAccountItems,
} from '../../../core';
import { resetHomeScreenReducer } from '../../../home/homeScreen.slice';
import { setItem } from '../../../platform/storage';
import type { UserChannelEvents, UserEvent } from '../../../protocol';
import { restartWithTeam } from '../../teamChoice/restartWithTeam';
import { getWebshopEvent } from '../../api';
import { tellEvent, tellListedNotices, tellNotice, tellTeamNews } from './userEvents';

type EventOf<Type extends number> = Extract<UserEvent, { type: Type }>;

/** The gate leads on to the choice of another team, where the player reads why. */
const leaveTeam = async (event: EventOf<3>) => {
  dispatch(clearAllModals());
  await setItem('userTeamId', '0').catch(() => undefined);
  dispatch(updateUserProfileItems({ userTeamId: 0 }));
  dispatch(updateUserAccountItems({ activeTeam: null }));
  tellTeamNews([event], false);
};

const joinTeam = ({ team, captain }: EventOf<9>) => {
  dispatch(resetHomeScreenReducer());
  return restartWithTeam({ ...team, captainUserId: captain?.id ?? 0 });
};

const countTransferRequest = () => {
  const { userAccount, userProfile } = readState();
  if (!isCaptainOf(userAccount.activeTeam, userProfile.userId)) return;
  dispatch(updatePendingTransferRequests({ type: 'add', pendingTransferRequests: 1 }));
};

export const handleUserEvent = ({ userEvent }: UserChannelEvents['UserEventCreated']) => {
  switch (userEvent.type) {
    case 3:
      return void leaveTeam(userEvent);
    case 4:
      dispatch(updateUserAccountItems({ activeTeam: { captainUserId: readState().userProfile.userId } }));
      return tellEvent(userEvent);
    case 7:
    case 8:
      return tellEvent(userEvent);
    case 9:
      return void joinTeam(userEvent);
    case 10:
      return countTransferRequest();
  }
};

/** Nobody knows whether an event was sent before or after the last answer: the account settles it. */
const updateBalances = (items: UserAccountItems) => {
  dispatch(updateUserAccountItems(items));
  requestAccount();
};

/** What the news has cost the player is gone at once; what he has been given, he collects. */
export const handleNewsEvent = (event: UserChannelEvents['NewsEventCreated']) => {
  const { type, newsEventId, levelData, shieldsData, skillProtectionEndsIn } = event;
  const skillProtection = { endsIn: skillProtectionEndsIn };
  if (type === 2 && levelData) updateBalances({ levelData, skillProtection });
  if (type === 3 && shieldsData) updateBalances({ shieldsData, skillProtection });
  if (newsEventId) dispatch(updateAppAlerts({ lastNewsEventId: newsEventId }));
};

const MISSIONS = 9;

export const handleUserAlert = ({ type }: UserChannelEvents['UserAlertCreated']) => {
  if (type === MISSIONS) dispatch(updateAppAlerts({ hasMissionsAlert: true }));
};

export const handleUserNotice = (event: UserChannelEvents['UserNoticeCreated']) => {
  const { userNotice, energyData, hardCurrency } = event;
  if (userNotice.type === 1) {
    const gold = typeof hardCurrency === 'number' ? { hardCurrency } : {};
    updateBalances({ ...(energyData && { energyData }), ...gold });
  }
  if (userNotice.type === 2 || userNotice.type === 3) {
    dispatch(updateUserAccountItems({ hasMvpPass: userNotice.type === 2 }));
  }
  tellNotice(userNotice);
};

const WEBSHOP_OFFERS: readonly number[] = [OfferType.EXTRA_GOLD, OfferType.WEBSHOP_GOLD, OfferType.HUGE];

export const handleWebshopEvent = async () => {
  const answer = await getWebshopEvent();
  const { hasMvpPass, energyData, hardCurrency, userOffers, banners, userNotices = [] } = answer;
  dispatch(updateUserAccountItems({ hasMvpPass, energyData, hardCurrency, userOffers, banners }));
  tellListedNotices(userNotices);
  if (userOffers.some(({ offerType }) => WEBSHOP_OFFERS.includes(offerType)))
    dispatch(addModal({ type: ModalTypes.BetterPack }));
};

export const handleMvpRankingsQualifiedEvent = () => dispatch(addModal({ type: ModalTypes.MVPRankingsQualified }));
