import type { Bonuses } from '../../src/protocol';
import type { Human } from './people';
import type { World } from '../world';

/** The bonuses a player has everywhere: from a running booster and from special rewards of the MVP season. */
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
