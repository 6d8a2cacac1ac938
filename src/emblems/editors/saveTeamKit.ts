import { carryOut, get, type Page, post, type Refusal } from '../../core';
import type { Shirt } from '../../protocol';

/** How a save tells its end if it is not simply done. */
export interface Telling {
  complain: (refusal: Refusal, page: Page) => void;
  /** It turns out to be saved after all. */
  onLate?: () => void;
}

export const saveTeamKit = async (shirt: Shirt, { complain, onLate }: Telling) => {
  const teamShirt = { ...shirt, pattern: shirt.pattern || 1 };
  const done = await carryOut({
    name: `team shirt ${JSON.stringify(teamShirt)}`,
    sets: 'team shirt',
    request: () => post('teams/recommended-shirt', { teamShirt }),
    hasHappened: async () => {
      const saved = (await get('teams/recommended-shirt')).shirt;
      return !!saved && Object.entries(teamShirt).every(([part, value]) => value === { ...saved }[part]);
    },
    complain,
    onLate,
  });
  return !!done;
};
