import type { PictureName } from '../../core';

interface MissionKind {
  picture: PictureName;
  /** The task of the current level. */
  objective: string;
}

/** By the mission's type. */
export const MISSION_KINDS: Partial<Record<number, MissionKind>> = {
  1: { picture: 'icon_live', objective: 'Participate in #target# Live matches' },
  2: { picture: 'icon_energy', objective: 'Send #target# Energy' },
  3: { picture: 'icon_shield', objective: 'Remove #target# Shields' },
  4: { picture: 'bouncing_ball', objective: 'Score #target# Points' },
  5: { picture: 'icon_level', objective: 'Progress #target# Levels' },
  6: { picture: 'icon_win', objective: 'Win #target# cup Matches' },
  7: { picture: 'icon_skill', objective: 'Finish Top #target# in Training' },
  8: { picture: 'trophy_cup', objective: 'Win #target# Trophies' },
};

/** The heights of a row and of the gap above it. */
export const MISSION_HEIGHT = 36;
export const MISSION_VERTICAL_SPACING = 6;
