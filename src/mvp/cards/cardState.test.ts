/*
 * Checks `cardState` with a table of cases, each overriding a few fields of a default tier and a
 * default standing. The defaults are a free energy reward at 10 points and a player with exactly
 * 10, so a case without overrides is `collectable`.
 */
import type { MvpReward } from '../../protocol';
import { cardState, type Standing } from './cardState';

const energy = { type: 'energy', amount: 5 } as const;
/**
 * With the default of 0 the booster is not running; the running case passes 9.
 */
const booster = (expiresIn = 0) => ({ type: 'boosterSkill', time: 60, expiresIn }) as const;

test.each<[string, Partial<MvpReward>, Partial<Standing>, string]>([
  ['a reward is ahead before its points are reached', {}, { points: 9 }, 'ahead'],
  ['a reached reward can be collected', {}, {}, 'collectable'],
  ['a reward of the MVP pass is locked without it', { passRequired: true }, {}, 'collectable locked'],
  ['a reward of last season needs no pass', { passRequired: true }, { isPrevious: true, points: 0 }, 'collectable'],
  ['a collected reward is shown as collected', { collected: true }, {}, 'collected'],
  ['a booster can be collected', { reward: booster() }, {}, 'collectable'],
  ['a booster has to wait for another one', { reward: booster() }, { hasBooster: true }, 'blocked'],
  ['a booster needs a match or training', { reward: booster() }, { hasEvent: false }, 'blocked'],
  ['a running booster is shown as running', { reward: booster(9), collected: true }, { hasBooster: true }, 'running'],
  ['a booster that has run out is collected', { reward: booster(), collected: true }, {}, 'collected'],
])('%s', (_, tier, standing, expected) => {
  const { state, isPassLocked } = cardState(
    { rewardTier: 1, targetPoints: 10, passRequired: false, collected: false, reward: energy, ...tier },
    { isPrevious: false, points: 10, hasMvpPass: false, hasBooster: false, hasEvent: true, ...standing },
  );
  // The lock is appended to the state because it is a separate result: a reached tier without its
  // pass gives `collectable locked`.
  expect(`${state}${isPassLocked ? ' locked' : ''}`).toBe(expected);
});
