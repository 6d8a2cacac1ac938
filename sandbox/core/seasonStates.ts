import type { Id, Reward } from '../../src/protocol';

export interface CalendarState {
  day: number; // 1 to 7
  opensAt: number;
  streak: number;
}

export type Perk = 'specialBall' | 'specialGifts' | 'specialCards' | 'extraShield';

export interface MvpState {
  points: number;
  pass: boolean;
  perks: Set<Perk>;
  collected: Set<number>;
  tierSeen: number;
  qualified: boolean;
  previous?: { points: number; pass: boolean; collected: Set<number>; until: number };
  prize?: { id: Id; giftType: 1 | 2 | 3 | 4 | 5; rewards: Reward[] };
}

export interface MissionState {
  progress: Map<number, { level: number; done: number }>; // by type
  openedGifts: Set<number>;
}

export interface AdventState {
  day?: number; // set by a test; otherwise the matchday counts
  collected: Set<number>;
}
