import { MissionTypes } from '../../protocol';
import type { PictureName } from '../../core';

interface MissionKind {
  picture: PictureName;
  /** Red, green and blue of the light in its row. */
  light: string;
  /** The task of the current level. */
  objective: string;
}

/** By the mission's type. */
export const MISSION_KINDS: Partial<Record<number, MissionKind>> = {
  [MissionTypes.LIVE_MATCHES]: {
    picture: 'icon_live',
    light: '255, 58, 48',
    objective: 'Participate in #target# Live matches',
  },
  [MissionTypes.ENERGY_SENT]: { picture: 'icon_energy', light: '64, 224, 96', objective: 'Send #target# Energy' },
  [MissionTypes.SHIELDS_REMOVED]: {
    picture: 'icon_shield',
    light: '40, 150, 255',
    objective: 'Remove #target# Shields',
  },
  [MissionTypes.POINTS_SCORED]: { picture: 'bouncing_ball', light: '255, 136, 40', objective: 'Score #target# Points' },
  [MissionTypes.LEVELS]: { picture: 'icon_level', light: '166, 92, 255', objective: 'Progress #target# Levels' },
  [MissionTypes.CUP_WINS]: { picture: 'icon_win', light: '255, 196, 52', objective: 'Win #target# cup Matches' },
  [MissionTypes.TRAINING_PLACE]: {
    picture: 'icon_skill',
    light: '255, 92, 48',
    objective: 'Finish Top #target# in Training',
  },
  [MissionTypes.TROPHIES]: { picture: 'trophy_cup', light: '255, 196, 52', objective: 'Win #target# Trophies' },
};

/** The heights of a row and of the gap above it. */
export const MISSION_HEIGHT = 36;
export const MISSION_VERTICAL_SPACING = 6;
