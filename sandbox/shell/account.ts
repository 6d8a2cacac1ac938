import { type Account, type DailyRewards, NoticeTypes, OfferType, type Reward } from '../../src/protocol';
import { adventIsWaiting } from '../events/advent';
import { energyData, levelData, shieldsData } from '../core/balances';
import { DAY, HOUR, MINUTE } from '../core/clock';
import { activeTeamOf } from '../teams/clubs';
import type { Gets } from '../server/handlers';
import { bannersOf, offersOf } from '../shop/offers';
import { COUNTRIES } from '../core/names';
import type { Human } from '../core/people';
import { isLuckySeason, luckyPrizeOf } from '../events/luckySeason';
import { hasFinishedMission } from '../events/missions';
import { matchdayOf, seasonEnd, transferWindowOf } from '../core/season';
import type { World } from '../world';

export const DAILY_GOLD = 5;
export const FRIENDS_INVITES = { current: 0, max: 10, energyRewardAmount: 20 };

export const CALENDAR: readonly Reward[][] = [
  [{ type: 'energy', amount: 5 }],
  [{ type: 'skill', amount: 50 }],
  [{ type: 'energy', amount: 10 }],
  [{ type: 'hardCurrency', amount: 3 }],
  [{ type: 'skill', amount: 100 }],
  [{ type: 'energy', amount: 15 }],
  [
    { type: 'energy', amount: 25 },
    { type: 'hardCurrency', amount: 5 },
  ],
];

export const dailyRewardsOf = ({ clock }: World, { calendar, freeGoldAt }: Human): DailyRewards => ({
  hardCurrency: { amount: DAILY_GOLD, collectIn: clock.secondsTo(freeGoldAt) },
  calendar: { day: calendar.day, collectIn: clock.secondsTo(calendar.opensAt), rewards: [...CALENDAR] },
});

export const activeBoosterOf = ({ clock }: World, { booster }: Human): Account['activeBooster'] =>
  booster && booster.until > clock.now() ? { type: booster.type, expiresIn: clock.secondsTo(booster.until) } : null;

function remindersOf(world: World, human: Human): Account['scheduledNotifications'] {
  const { season, clock } = world;
  const coming = (moment: number | undefined) => (moment && moment > clock.now() ? clock.dateTime(moment) : null);
  const energyOffer = human.offers.find(({ offerType }) => offerType === OfferType.ENERGY_FOR_GOLD);
  const goldOffer = human.offers.find(({ offerType }) => offerType === OfferType.EXTRA_GOLD);
  return {
    boosterExpires: coming(human.booster && human.booster.until - 10 * MINUTE),
    newSeason: coming(seasonEnd(world)),
    midTransferWindow: coming(season.startsAt + 9 * DAY),
    goldOfferStart: null,
    goldOfferEnd: coming(goldOffer && goldOffer.until - HOUR),
    energyOfferStart: coming(energyOffer && energyOffer.until - 5 * MINUTE),
  };
}

export function accountOf(world: World, human: Human): Account {
  const { clock, clubs, season } = world;
  const club = clubs.get(human.clubId);
  const nationalTeam = clubs.get(human.nationalTeamId);
  const luckyPrize = luckyPrizeOf(world, human);
  return {
    activeTeam: club ? activeTeamOf(world, club) : null,
    activeNationalTeam: nationalTeam
      ? { id: nationalTeam.id, flag: nationalTeam.flag, captainUserId: nationalTeam.captainId }
      : null,
    userData: { id: human.id, countryId: countryIdOf(human), testCohort: human.cohort },
    hardCurrency: human.gold,
    academyLevel: human.academy.level,
    levelData: levelData(human),
    energyData: energyData(world, human),
    shieldsData: shieldsData(human),
    skillProtectionEndsIn: clock.secondsTo(human.protectedUntil),
    dailyRewards: dailyRewardsOf(world, human),
    userOffers: offersOf(world, human),
    banners: bannersOf(world, human),
    activeBooster: activeBoosterOf(world, human),
    transferWindow: transferWindowOf(world),
    season: { number: season.number, matchday: matchdayOf(world) },
    friendsInvites: FRIENDS_INVITES,
    isAdmin: human.admin,
    hasSpecialSeason: isLuckySeason(world),
    hasMissions: true,
    giftsOnPurchasesSeasonNumber: human.purchaseGifts > 0 ? season.number : 0,
    scheduledNotifications: remindersOf(world, human),
    recommendedAppVersion: { android: 1, ios: 1 },
    alerts: {
      lastNewsEventId: human.news[0]?.id ?? 0,
      hasExpiringNewsEvents: false,
      hasUncollectedTrophies: human.claims.length > 0,
      hasCalendarRewardAlert: adventIsWaiting(world, human),
      hasMissionsAlert: hasFinishedMission(human),
      pendingTransferRequests: club?.captainId === human.id ? club.requests.size : 0,
    },
    userEvents: human.events,
    userNotices: human.notices,
    announcements: [],
    ...(luckyPrize ? { luckySeasonLastTierReward: luckyPrize } : {}),
  };
}

const countryIdOf = ({ flag }: Human) => COUNTRIES.find((country) => country.flag === flag)?.id ?? 1;

export const accountGets: Gets<'user/account' | 'user/account/webshop-event'> = {
  'user/account': ({ world, player }) => accountOf(world, player),
  'user/account/webshop-event': ({ world, player }) => ({
    hasMvpPass: player.mvp.pass,
    energyData: energyData(world, player),
    hardCurrency: player.gold,
    userOffers: offersOf(world, player),
    banners: bannersOf(world, player),
    userNotices: player.notices.filter(({ type }) => type === NoticeTypes.WEBSHOP_PURCHASE),
  }),
};
