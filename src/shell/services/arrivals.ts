import { BannerTypes, dispatch, type ModalEntry, ModalTypes, updateUserAccountItems } from '../../core';
import { buildNumber, platform } from '../../platform/device';
import { getItem, setItem } from '../../platform/storage';
import type { Account } from '../../protocol';
import { eventModal, queueModals, queueNotices, teamNews } from './userEvents';

const ANNOUNCEMENTS_LEVEL = 10;
/** Seconds: a pass that ends sooner is not worth a reminder. */
const SHORTEST_PASS = 43200;

const read = (key: string) => getItem(key).catch(() => null);

/** Once in a season on this device. */
const mvpReminder = async ({ academyLevel, banners, season, userData }: Account): Promise<ModalEntry[]> => {
  const pass = banners.find(({ type }) => type === BannerTypes.MVP_PASS);
  if (academyLevel < 4 || !pass || pass.expiresIn < SHORTEST_PASS) return [];
  const key = `hasSeenMvpReminder_${season.number}_${userData.id}`;
  if (await read(key)) return [];
  await setItem(key, 'true').catch(() => undefined);
  return [{ type: ModalTypes.MvpReminder }];
};

const newAnnouncement = async ({ announcements, levelData, userData }: Account): Promise<ModalEntry[]> => {
  const [newest] = announcements;
  if (!newest || levelData.level < ANNOUNCEMENTS_LEVEL) return [];
  const lastSeen = Number(await read(`lastSeenAnnouncementId_${userData.id}`));
  dispatch(updateUserAccountItems({ announcements }));
  return newest.id === lastSeen ? [] : [{ type: ModalTypes.Announcements }];
};

/**
 * Queues all that an account has to tell in one go, so that nothing slides over what the player has begun to read. The
 * last one is shown first.
 */
export const queueArrivals = async (account: Account, isArrival: boolean) => {
  const [reminder, announcement] = await Promise.all([mvpReminder(account), newAnnouncement(account)]);
  const {
    activeTeam,
    userEvents,
    userNotices,
    dailyRewards,
    luckySeasonLastTierReward: reward,
    recommendedAppVersion,
  } = account;
  const isOutdated = isArrival && Number(buildNumber) < recommendedAppVersion[platform];
  queueModals(
    ...teamNews(userEvents, !!activeTeam),
    ...userEvents.map(eventModal),
    ...(dailyRewards.calendar.collectIn === 0 ? [{ type: ModalTypes.DailyRewards }] : []),
    ...(reward ? [{ type: ModalTypes.LuckySeasonCollectLastTier, data: { reward } }] : []),
    ...reminder,
    ...announcement,
    ...(isOutdated ? [{ type: ModalTypes.RecommendedUpdate }] : []),
  );
  queueNotices(userNotices);
};
