import type { MvpReward } from '../../protocol';
import { cardState, type Standing } from './cardState';

const energy = { type: 'energy', amount: 5 } as const;
const booster = (expiresIn = 0) => ({ type: 'boosterSkill', time: 60, expiresIn }) as const;

test.each<[string, Partial<MvpReward>, Partial<Standing>, string]>([
  ['not reached', {}, { points: 9 }, 'ahead'],
  ['reached', {}, {}, 'collectable'],
  ['for the pass, without it', { passRequired: true }, {}, 'collectable locked'],
  ['for the pass, which has ended since', { passRequired: true }, { isPrevious: true, points: 0 }, 'collectable'],
  ['collected', { collected: true }, {}, 'collected'],
  ['a booster', { reward: booster() }, {}, 'collectable'],
  ['a booster while another runs', { reward: booster() }, { hasBooster: true }, 'blocked'],
  ['a booster with nothing on', { reward: booster() }, { hasEvent: false }, 'blocked'],
  ['a running booster', { reward: booster(9), collected: true }, { hasBooster: true }, 'running'],
  ['a booster that is over', { reward: booster(), collected: true }, {}, 'collected'],
])('%s', (_, tier, standing, expected) => {
  const { state, isPassLocked } = cardState(
    { rewardTier: 1, targetPoints: 10, passRequired: false, collected: false, reward: energy, ...tier },
    { isPrevious: false, points: 10, hasMvpPass: false, hasBooster: false, hasEvent: true, ...standing },
  );
  expect(`${state}${isPassLocked ? ' locked' : ''}`).toBe(expected);
});
