import type { Bonuses } from '../../src/protocol';
import type { Human } from './people';
import type { World } from '../world';

/** What a player brings along to every place: a running booster and the special pieces of the MVP season. */
export function bonusesOf(world: World, { booster, mvp }: Human): Bonuses {
  const running = booster && booster.until > world.clock.now() ? booster.type : undefined;
  return {
    possession: {
      ...(mvp.perks.has('specialBall') ? { specialBall: 10 } : {}),
      ...(running === 'boosterPossession' ? { booster: 50 } : {}),
    },
    skill: {
      ...(mvp.perks.has('specialCards') ? { specialCards: 10 } : {}),
      ...(running === 'boosterSkill' ? { booster: 50 } : {}),
    },
    ...(mvp.perks.has('specialGifts') ? { gift: { specialGifts: 10 } } : {}),
  };
}
