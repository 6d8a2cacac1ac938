import {
  brontelEvents,
  carryOut,
  dispatch,
  type Done,
  findUnfinished,
  get,
  keepUnfinished,
  ModalTypes,
  openModal,
  readState,
  removeModalByType,
  settle,
  settledBy,
  SOCIAL_PLATFORM_NAME,
  topModal,
  type Unfinished,
  updateAppAlerts,
  updateUserProfileItems,
} from '../../core';
import { setItem } from '../../platform/storage';
import { NewsTypes } from '../../protocol';
import { linkAccount } from '../api';
import type { SocialPlatform } from './providers';
import type { OnToken } from './signIn';

type Linked = Done<Awaited<ReturnType<typeof linkAccount>>>;

const LINK = 'link';

const showLink = async (socialPlatform: SocialPlatform, { newsEventId = 0, profileId }: Partial<Linked> = {}) => {
  await setItem('socialPlatform', String(socialPlatform)).catch(() => undefined);
  settle(LINK);
  dispatch(updateUserProfileItems({ socialPlatform }));
  if (newsEventId > 0) dispatch(updateAppAlerts({ lastNewsEventId: newsEventId }));
  const isWaiting = topModal(readState().modalSystem)?.type === ModalTypes.GuestLoginSync;
  dispatch(removeModalByType(ModalTypes.GuestLoginSync));
  // A player who has gone on meanwhile finds the reward in the news.
  if (isWaiting && newsEventId > 0) openModal({ type: ModalTypes.News });
  if (!profileId) return;
  const account = { id: profileId, platform: SOCIAL_PLATFORM_NAME[socialPlatform] ?? '' };
  void brontelEvents('associate_account', { account });
};

/** The news announce the reward for it; those of others tell that they have done the same. */
const isLinked = async (lastNewsEventId: number) => {
  const { events } = await get('news');
  const { userId } = readState().userProfile;
  return events.some(
    ({ id, type, sender }) => id > lastNewsEventId && type === NewsTypes.FACEBOOK && sender?.id === userId,
  );
};

/** For a link that was on its way when the phone ended the game. Resolves with whether it was carried out. */
export const findLink = async ({ socialPlatform, lastNewsEventId }: Extract<Unfinished, { kind: 'link' }>) => {
  const isDone = await isLinked(lastNewsEventId);
  if (isDone) await showLink(socialPlatform);
  return isDone;
};

/** Links a guest's account to a provider, so that he can sign in on any device. */
export const linkGuest: OnToken = async (socialPlatform, token) => {
  const earlier = findUnfinished(LINK);
  // It may be linked already, perhaps with another provider: the phone has ended the game before it knew.
  if (earlier?.kind === 'link' && (await findLink(earlier).catch(() => false))) return;
  const { lastNewsEventId } = earlier?.kind === 'link' ? earlier : readState().alerts;
  const done = await carryOut({
    name: `link with ${SOCIAL_PLATFORM_NAME[socialPlatform]}`,
    request: () => {
      keepUnfinished(LINK, { kind: 'link', socialPlatform, lastNewsEventId });
      return settledBy(LINK, linkAccount({ socialPlatform, ...token }));
    },
    hasHappened: () => isLinked(lastNewsEventId),
    onLate: (answer) => void showLink(socialPlatform, answer),
  });
  if (done) await showLink(socialPlatform, done.answer);
};
