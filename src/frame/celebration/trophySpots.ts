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

export const TROPHY_SPOTS: Partial<Record<PictureName, TrophySpot>> = {
  winners_league: { aside: 0.035, foot: 0.41, tall: 0.56, lean: 3 },
  winners_cup: { aside: 0.54, foot: 0.5, tall: 0.43, lean: 10 },
  winners_playoffs: { aside: -0.27, foot: 0.5, tall: 0.43, lean: -10 },
  winners_supercup: { aside: -0.47, foot: 0.54, tall: 0.43, lean: -12 },
  winners_world_nations_cup: { aside: -0.13, foot: 0.56, tall: 0.43, lean: -10 },
  runners_up: { aside: 0, foot: 0.11, tall: 0.37, lean: 0, grip: 'runners_up_grip' },
};
