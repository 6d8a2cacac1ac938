import type { ShootingOutcome } from '../../core';

/** Whether there is a shield on each spot. */
export interface ShieldLayout {
  left: boolean;
  center: boolean;
  right: boolean;
}

export type Spot = keyof ShieldLayout;

/** In the order of the server's directions 1, 2 and 3. */
export const SPOTS = ['left', 'center', 'right'] as const satisfies Spot[];

export const spotOf = (direction: number): Spot => SPOTS[direction - 1] ?? 'left';

/** Where the opponent jumps: to the ball if he blocks it, else to another spot. `coin` chooses between the two others. */
export const guardedSpot = (isScored: boolean, direction: number, coin: boolean): Spot => {
  const aim = spotOf(direction);
  const others = SPOTS.filter((spot) => spot !== aim);
  return (isScored && others[coin ? 0 : 1]) || aim;
};

/**
 * Places the opponent's shields so that they match the server's result: one in the ball's way only if it was blocked. `coin`
 * chooses between equal spots.
 */
export const getRemainingShields = (
  outcome: Pick<ShootingOutcome, 'scored' | 'opponentShields'> | null,
  direction: number,
  coin: boolean,
): ShieldLayout => {
  const aim = spotOf(direction);
  const other = guardedSpot(true, direction, coin);
  const shielded = (): readonly Spot[] => {
    if (!outcome) return [];
    const { scored, opponentShields } = outcome;
    if (scored) {
      if (opponentShields === 0) return [];
      return opponentShields === 2 ? SPOTS.filter((spot) => spot !== aim) : [other];
    }
    if (opponentShields >= 3) return SPOTS;
    return opponentShields === 1 ? [aim] : [aim, other];
  };
  const spots = shielded();
  return { left: spots.includes('left'), center: spots.includes('center'), right: spots.includes('right') };
};
