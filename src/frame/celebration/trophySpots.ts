import type { PictureName } from '../../core';

/** Where a group has its trophy. All lengths are shares of the group's height. */
interface TrophySpot {
  /** From the middle to the right. */
  aside: number;
  /** Above the lower edge. */
  foot: number;
  tall: number;
  /** Degrees to the right. */
  lean: number;
  /** The hands that lie on it. Otherwise it stands behind the group, where a hand is closed round its stem. */
  grip?: PictureName;
}

/** Between two friends. */
const BETWEEN: TrophySpot = { aside: 0, foot: 0.1, tall: 0.9, lean: 0 };

export const TROPHY_SPOTS: Partial<Record<PictureName, TrophySpot>> = {
  winners_league: BETWEEN,
  winners_cup: BETWEEN,
  winners_playoffs: BETWEEN,
  winners_supercup: BETWEEN,
  winners_world_nations_cup: BETWEEN,
  runners_up: { aside: 0, foot: 0.11, tall: 0.37, lean: 0, grip: 'runners_up_grip' },
};
