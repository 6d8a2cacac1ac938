import type { PictureName } from '../../core';

/** Where a group has its trophy. All lengths are shares of the group's height. */
export interface TrophySpot {
  /** From the middle to the right. */
  aside: number;
  /** Above the lower edge. */
  foot: number;
  tall: number;
  /** Degrees to the right. */
  lean: number;
  /** The hands that hold it. */
  grip: PictureName;
}

export const TROPHY_SPOTS: Partial<Record<PictureName, TrophySpot>> = {
  winners_league: { aside: 0, foot: 0.5, tall: 0.51, lean: 0, grip: 'winners_league_grip' },
  winners_cup: { aside: 0, foot: -0.17, tall: 1.14, lean: 0, grip: 'winners_cup_grip' },
  winners_playoffs: { aside: -0.07, foot: -0.03, tall: 0.98, lean: 5, grip: 'winners_playoffs_grip' },
  winners_supercup: { aside: 0.17, foot: 0.39, tall: 0.61, lean: -24, grip: 'winners_supercup_grip' },
  winners_world_nations_cup: { aside: 0, foot: 0.32, tall: 0.68, lean: 0, grip: 'winners_world_nations_cup_grip' },
  runners_up: { aside: 0, foot: 0.13, tall: 0.36, lean: 0, grip: 'runners_up_grip' },
};
