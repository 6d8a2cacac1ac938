import { MissionTypes, UserAlertTypes } from '../../src/protocol';
import { toUser } from '../server/announcements';
import type { Human } from '../core/people';
import type { World } from '../world';

interface MissionKind {
  type: number;
  medals: number;
  target: (level: number) => number; // level counts from 1
  targetPosition?: (level: number) => number;
}

/** Together they bring thirty medals, as many as the last gift needs. */
export const MISSIONS: readonly MissionKind[] = [
  { type: MissionTypes.LIVE_MATCHES, medals: 4, target: (level) => level * 2 },
  { type: MissionTypes.ENERGY_SENT, medals: 4, target: (level) => level * 10 },
  { type: MissionTypes.SHIELDS_REMOVED, medals: 4, target: (level) => level * 3 },
  { type: MissionTypes.POINTS_SCORED, medals: 4, target: (level) => level * 20 },
  { type: MissionTypes.LEVELS, medals: 4, target: (level) => level * 2 },
  { type: MissionTypes.CUP_WINS, medals: 4, target: (level) => level },
  {
    type: MissionTypes.TRAINING_PLACE,
    medals: 3,
    target: () => 1,
    targetPosition: (level) => [25, 10, 3][level - 1] ?? 1,
  },
  { type: MissionTypes.TROPHIES, medals: 3, target: (level) => level },
];

/** Adds progress to the current level of a mission. What exceeds its target does not count for the next level. */
export function advanceMission(world: World, human: Human, type: number, by = 1): void {
  const mission = MISSIONS.find((each) => each.type === type);
  const state = human.missions.progress.get(type) ?? { level: 1, done: 0 };
  if (!mission || state.level > mission.medals) return;
  const target = mission.target(state.level);
  if (state.done >= target) return;
  state.done = Math.min(target, state.done + by);
  human.missions.progress.set(type, state);
  if (state.done === target) toUser(world, human.id, 'UserAlertCreated', { type: UserAlertTypes.MISSIONS });
}

/** Counts a player's final place in a training, if it is good enough for the mission's current level. */
export function advancePlaceMission(world: World, human: Human, place: number): void {
  const mission = MISSIONS.find((each) => each.type === MissionTypes.TRAINING_PLACE);
  const level = human.missions.progress.get(MissionTypes.TRAINING_PLACE)?.level ?? 1;
  if (place <= (mission?.targetPosition?.(level) ?? 0)) advanceMission(world, human, MissionTypes.TRAINING_PLACE);
}
