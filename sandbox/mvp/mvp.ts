import type { BoosterType, Mvp, MvpRank, MvpReward, Reward } from '../../src/protocol';
import { activeBoosterOf } from '../shell/account';
import { energyData, levelData, shieldsData } from '../core/balances';
import { HOUR, SECOND } from '../core/clock';
import type { Gets, Posts } from '../server/handlers';
import { TIER_POINTS, tierOf } from './mvpPoints';
import { rankedPlayer, type Human } from '../core/people';
import { Refused, found } from '../server/refused';
import { payRewards } from '../core/rewards';
import type { MvpState, Perk } from '../core/seasonStates';
import type { World } from '../world';

const BOOSTER_LASTS: Record<BoosterType, number> = {
  boosterPossession: 2 * HOUR,
  boosterSkill: 2 * HOUR,
  boosterEnergy: HOUR / 6,
};

type TierReward = Reward | { type: Perk } | { type: BoosterType };

const energy = (amount: number): TierReward => ({ type: 'energy', amount });
const skill = (amount: number): TierReward => ({ type: 'skill', amount });
const gold = (amount: number): TierReward => ({ type: 'hardCurrency', amount });

/** The rewards from tier 1 on. Every second one needs the MVP pass. */
const TRACK: readonly TierReward[] = [
  energy(10),
  { type: 'specialBall' },
  skill(100),
  energy(25),
  { type: 'boosterSkill' },
  { type: 'specialCards' },
  gold(3),
  energy(30),
  skill(250),
  { type: 'boosterPossession' },
  energy(20),
  { type: 'extraShield' },
  { type: 'possession', amount: 50 },
  gold(8),
  skill(400),
  { type: 'specialGifts' },
  energy(30),
  gold(10),
  { type: 'boosterPossession' },
  energy(60),
  { type: 'levelUp', amount: 1 },
  { type: 'boosterEnergy' },
  energy(50),
  gold(15),
  energy(100),
];

const isBooster = (type: string): type is BoosterType => type in BOOSTER_LASTS;
const isPlain = (reward: TierReward): reward is Reward => 'amount' in reward;
const isForPass = (tier: number) => tier % 2 === 0;

const canHave = (tier: number, { points, pass }: Pick<MvpState, 'points' | 'pass'>) =>
  tier <= tierOf(points) && (pass || !isForPass(tier));

/** Tier 0, an extra reward for buying the MVP pass. */
export const EXTRA_ENERGY = 50;
const EXTRA = energy(EXTRA_ENERGY);

const rewardOf = (tier: number) => (tier === 0 ? EXTRA : TRACK[tier - 1]);

function trackOf(world: World, { booster }: Human, collected: ReadonlySet<number>, season: number): MvpReward[] {
  return [EXTRA, ...TRACK].map((reward, tier) => {
    const isRunning = booster?.tier === tier && booster.season === season;
    const running = isRunning ? Math.max(0, world.clock.secondsTo(booster.until)) : 0;
    return {
      rewardTier: tier,
      targetPoints: tier * TIER_POINTS,
      passRequired: isForPass(tier),
      collected: collected.has(tier),
      reward: isBooster(reward.type)
        ? {
            type: reward.type,
            ...(reward.type === 'boosterEnergy' ? {} : { amountPercentage: 50 }),
            time: BOOSTER_LASTS[reward.type] / SECOND,
            expiresIn: running,
          }
        : (reward as Reward | { type: Perk }),
    };
  });
}

/** The forty best computer players are always ranked. A player joins them once he has qualified. */
function rankings(world: World): MvpRank[] {
  const rivals = [...world.people.values()]
    .filter(({ bot, clubId }) => bot && clubId > 0)
    .sort((one, other) => other.seasonPoints - one.seasonPoints)
    .slice(0, 40)
    .map((person, index) => ({ person, points: 420 - index * 4 }));
  const players = [...world.humans.values()]
    .filter(({ mvp }) => mvp.qualified)
    .map((person) => ({ person, points: person.mvp.points }));
  return [...rivals, ...players]
    .sort((one, other) => other.points - one.points)
    .slice(0, 50)
    .map(({ person, points }, index) => {
      const club = world.clubs.get(person.clubId);
      const giftType = ([1, 2, 3, 4, 5] as const)[index < 3 ? index : index < 10 ? 3 : 4];
      return {
        user: rankedPlayer(person),
        ...(club ? { team: { logo: club.logo } } : {}),
        points,
        ...(giftType ? { giftType } : {}),
      };
    });
}

/** Whether a reward of the previous season can still be collected. */
export const hasLeftovers = ({ clock }: World, { mvp: { previous } }: Human) =>
  !!previous &&
  previous.until > clock.now() &&
  TRACK.some((_, index) => canHave(index + 1, previous) && !previous.collected.has(index + 1));

/** The rewards that the MVP pass would have brought so far. Players without it see them when they run out of energy. */
export function promotedRewards({ mvp }: Human): { tier: number; promotedRewards: Reward[] } | undefined {
  const tier = tierOf(mvp.points);
  const missed = TRACK.slice(0, tier).flatMap((reward, index) =>
    isForPass(index + 1) && isPlain(reward) ? reward : [],
  );
  return mvp.pass || missed.length === 0 ? undefined : { tier, promotedRewards: missed };
}

export const mvpGets: Gets<'mvp'> = {
  mvp: ({ world, player }): Mvp => {
    const { mvp } = player;
    const { previous, prize } = mvp;
    return {
      mvp: {
        rewards: trackOf(world, player, mvp.collected, world.season.number).slice(mvp.pass ? 0 : 1),
        points: mvp.points,
      },
      mvpPointsInfo: { playerScored: 2, teamVictory: 2, teamScored: 2, teamConceded: 2 },
      rankings: mvp.qualified ? rankings(world) : [],
      ...(prize
        ? { rankingsReward: { id: prize.id, competition: { giftType: prize.giftType }, rewards: prize.rewards } }
        : {}),
      ...(previous && previous.until > world.clock.now()
        ? {
            previousSeason: {
              mvpRewards: trackOf(world, player, previous.collected, world.season.number - 1).filter(({ rewardTier }) =>
                canHave(rewardTier, previous),
              ),
              mvpRankings: rankings(world).slice(0, 10),
              rewardsExpireIn: world.clock.secondsTo(previous.until),
            },
          }
        : {}),
    };
  },
};

export const mvpPosts: Posts<'mvp' | 'mvp/alert'> = {
  mvp: ({ world, player }, { tier, previousSeason }) => {
    const season = previousSeason ? player.mvp.previous : player.mvp;
    if (!season || (previousSeason && (player.mvp.previous?.until ?? 0) <= world.clock.now())) {
      throw new Refused('These rewards have expired');
    }
    const reward = found(rewardOf(tier), 'Reward');
    if (tier > tierOf(season.points)) throw new Refused('This tier is not reached yet');
    if (isForPass(tier) && !season.pass) throw new Refused('This reward needs the MVP pass');
    if (season.collected.has(tier)) throw new Refused('This reward is already collected');
    if (isBooster(reward.type)) {
      if (activeBoosterOf(world, player)) throw new Refused('Boosters can be only used one by one!');
      season.collected.add(tier);
      player.booster = {
        type: reward.type,
        until: world.clock.now() + BOOSTER_LASTS[reward.type],
        tier,
        season: world.season.number - (previousSeason ? 1 : 0),
      };
      return { activeBooster: activeBoosterOf(world, player) ?? undefined };
    }
    season.collected.add(tier);
    if (!isPlain(reward)) {
      player.mvp.perks.add(reward.type as Perk);
      if (reward.type === 'extraShield') player.maxShields = 4;
    }
    const levels = isPlain(reward) ? payRewards(world, player, [reward]) : undefined;
    return {
      hardCurrency: player.gold,
      energyData: energyData(world, player),
      shieldsData: shieldsData(player),
      ...(levels ? { levelData: levelData(player, levels) } : {}),
    };
  },

  'mvp/alert': ({ player }) => {
    player.mvp.tierSeen = tierOf(player.mvp.points);
    return {};
  },
};
