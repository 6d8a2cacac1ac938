import { balancesBeforeLevels, levelData } from '../core/balances';
import type { Gets, Posts } from '../server/handlers';
import { newsEvent } from './inbox';
import { Refused, found } from '../server/refused';
import { payRewards } from '../core/rewards';

const BONUS_GIFT = 9;

export const inboxGets: Gets<'news'> = {
  news: ({ world, player }) => ({ events: player.news.map((news) => newsEvent(world, news)) }),
};

export const inboxPosts: Posts<'news/:id' | 'user/user-event' | 'user/read-notice'> = {
  'news/:id': ({ world, player, id }) => {
    const news = found(
      player.news.find((each) => each.id === id),
      'News',
    );
    const { gift } = news;
    if (!gift || news.collected) throw new Refused('There is nothing to collect');
    news.collected = true;
    if (gift.type === 'specialShield') {
      player.shields = Math.min(player.maxShields, player.shields + gift.amount);
      return {};
    }
    const levels = payRewards(world, player, [{ type: gift.type, amount: gift.amount }]);
    return {
      // The client shows the level-up of a bonus gift separately.
      ...balancesBeforeLevels(world, player, news.type === BONUS_GIFT ? (levels ?? []) : []),
      ...(levels ? { levelData: levelData(player, levels) } : {}),
    };
  },

  /** Acknowledges an event, or collects a trophy's reward or the MVP prize: they share one sequence of ids. */
  'user/user-event': ({ world, player }, { eventId }) => {
    const event = [...player.events, ...player.claims].find(({ id }) => id === eventId);
    const prize = player.mvp.prize?.id === eventId ? player.mvp.prize : undefined;
    if (!event && !prize) throw new Refused('There is nothing to collect');
    player.events = player.events.filter(({ id }) => id !== eventId);
    player.claims = player.claims.filter(({ id }) => id !== eventId);
    if (prize) delete player.mvp.prize;
    const rewards = prize?.rewards ?? (event && 'rewards' in event ? event.rewards : []);
    const levels = payRewards(world, player, rewards);
    return {
      ...balancesBeforeLevels(world, player, []),
      ...(levels ? { levelData: levelData(player, levels) } : {}),
    };
  },

  'user/read-notice': ({ player }, { noticeId }) => {
    player.notices = player.notices.filter(({ id }) => id !== noticeId);
    return {};
  },
};
