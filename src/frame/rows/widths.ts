import type { StyleProp, ViewStyle } from 'react-native';
import { getScale } from '../../core';

/** In vertical units. */
export const PLAYER_ROW_HEIGHT = 24;
export const PLAYER_AVATAR_HEIGHT = 18;
/** At the end of a row, in horizontal units. */
export const ROW_INSET = 5;

/** Column widths shared by a list's titles and rows. Columns of numbers grow with the font size. */
export const rankingWidths = ({ vspt, hspt, aspectRatioScale } = getScale()) => ({
  COUNTRY_FLAG_CONTAINER_WIDTH: vspt(15),
  PLAYER_GOALS_CONTAINER_WIDTH: vspt(33) * aspectRatioScale,
  PLAYER_LEVEL_CONTAINER_WIDTH: Math.max(vspt(33) * aspectRatioScale, hspt(55)),
  TEAM_POINTS_RATIO_CONTAINER_WIDTH: vspt(28) * aspectRatioScale,
  TEAM_STATS_CONTAINER_WIDTH: hspt(50),
  TEAM_LOGO_CONTAINER_WIDTH: hspt(70),
});

export interface Cell {
  /** Overrides the cell's own style, such as its width. */
  propStyles?: StyleProp<ViewStyle>;
}
