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

/** The news announce the reward for it. */
const isLinked = async (lastNewsEventId: number) =>
  (await get('news')).events.some(({ id, type }) => id > lastNewsEventId && type === NewsTypes.FACEBOOK);

/** Links a guest's account to a provider, so that he can sign in on any device. */
export const linkGuest: OnToken = async (socialPlatform, token) => {
  const earlier = findUnfinished(LINK);
  // The news may have come since, if the phone has ended the game before it knew.
  const { lastNewsEventId } = earlier?.kind === 'link' ? earlier : readState().alerts;
  keepUnfinished(LINK, { kind: 'link', socialPlatform, lastNewsEventId });
  const done = await carryOut({
    name: `link with ${SOCIAL_PLATFORM_NAME[socialPlatform]}`,
    request: () => settledBy(LINK, linkAccount({ socialPlatform, ...token })),
    hasHappened: () => isLinked(lastNewsEventId),
    onLate: (answer) => void showLink(socialPlatform, answer),
  });
  if (done) await showLink(socialPlatform, done.answer);
};

/** For a link that was on its way when the phone ended the game. */
export const findLink = async ({ socialPlatform, lastNewsEventId }: Extract<Unfinished, { kind: 'link' }>) => {
  if (await isLinked(lastNewsEventId)) await showLink(socialPlatform);
};
