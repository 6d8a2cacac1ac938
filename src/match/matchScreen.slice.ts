import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { copyKnownKeys } from '../core/slices/copyKnownKeys';
import type { Loadable } from '../core/slices/loadable';
import { setterOf } from '../core/slices/setters';
import type { Match, MatchChannelEvents, MatchPlaySummary, PlayStory } from '../protocol';

/** An event of the match channel, with the time of its arrival as id. */
type MatchEvent<Name extends keyof MatchChannelEvents> = MatchChannelEvents[Name] & { id: number };

export type PossessionEvent = MatchEvent<'MatchPlayPossessionIncreased'>;
export type PlayFinishedEvent = MatchEvent<'MatchPlayFinished'>;
export type MatchEmojiEvent = MatchEvent<'MatchEmojiToggled'>;

export interface MatchScreen {
  match: Loadable<Match>;
  /** The latest play first. */
  matchPlays: MatchPlaySummary[];
  /** The play that has just finished and is being replayed. */
  matchPlayStory: PlayStory | null;
  focusedPlayId: number;
  /** Three queues from the channel to its handlers, oldest first. */
  possessionIncreasedEvents: PossessionEvent[];
  playFinishedEvents: PlayFinishedEvent[];
  matchPlayEmojiEvents: MatchEmojiEvent[];
  /** The "+N" alerts of each side. */
  homePossessionEvents: PossessionEvent[];
  awayPossessionEvents: PossessionEvent[];
  /** Overtime plays were added: the match is to be loaded again. */
  overtimePlaysRequest: boolean;
  /** When the match was loaded: every play's `endsIn` counts from there. */
  updatedAt: number;
}

const initialState: MatchScreen = {
  match: {},
  matchPlays: [],
  matchPlayStory: null,
  focusedPlayId: 0,
  possessionIncreasedEvents: [],
  playFinishedEvents: [],
  matchPlayEmojiEvents: [],
  homePossessionEvents: [],
  awayPossessionEvents: [],
  overtimePlaysRequest: false,
  updatedAt: 0,
};

interface Points {
  key: 'homePoints' | 'awayPoints';
  points: number;
}

interface PlayPossession {
  playId: number;
  key: 'homePossession' | 'awayPossession';
  possession: number;
}

interface MainPlayerPossession {
  playId: number;
  key: 'homePlayers' | 'awayPlayers';
  userId: number;
  possession: number;
}

interface SupportPlayer {
  playId: number;
  key: 'home' | 'away';
  userId: number;
}

const set = setterOf<MatchScreen>();
const findPlay = ({ matchPlays }: MatchScreen, playId: number) => matchPlays.find(({ id }) => id === playId);

const matchScreen = createSlice({
  name: 'matchScreen',
  initialState,
  reducers: {
    setMatchDetails(state, { payload }: PayloadAction<Match>) {
      state.match = payload;
      state.updatedAt = Date.now();
    },
    updateMatchDetails(state, { payload }: PayloadAction<Partial<Match>>) {
      copyKnownKeys(state.match, payload);
    },
    updateMatchPoints({ match }, { payload: { key, points } }: PayloadAction<Points>) {
      if (match.id !== undefined) match[key] = points;
    },
    addMatchPoints({ match }, { payload: { key, points } }: PayloadAction<Points>) {
      if (match.id !== undefined) match[key] += points;
    },
    setMatchPlays: set('matchPlays'),
    updateMatchPlay(state, { payload }: PayloadAction<{ id: number; play: MatchPlaySummary }>) {
      state.matchPlays = state.matchPlays.map((play) => (play.id === payload.id ? payload.play : play));
    },
    addMatchPlayPossession(state, { payload }: PayloadAction<PlayPossession>) {
      const play = findPlay(state, payload.playId);
      if (play) play[payload.key] += payload.possession;
    },
    addMatchPlayMainPlayerPossession(state, { payload }: PayloadAction<MainPlayerPossession>) {
      const player = findPlay(state, payload.playId)?.[payload.key].find(({ user }) => user.id === payload.userId);
      if (player) player.possession += payload.possession;
    },
    addMatchPlaySupportPlayer(state, { payload }: PayloadAction<SupportPlayer>) {
      const supporters = findPlay(state, payload.playId)?.rankings[payload.key];
      if (supporters && !supporters.includes(payload.userId)) supporters.push(payload.userId);
    },
    setMatchPlayStory: set('matchPlayStory'),
    setMatchFocusedPlayId: set('focusedPlayId'),
    updatePossessionIncreasedEvents: set('possessionIncreasedEvents'),
    updatePlayFinishedEvents: set('playFinishedEvents'),
    updateMatchPlayEmojiEvents: set('matchPlayEmojiEvents'),
    addMatchHomePossessionEvents(state, { payload }: PayloadAction<PossessionEvent>) {
      state.homePossessionEvents.push(payload);
    },
    addMatchAwayPossessionEvents(state, { payload }: PayloadAction<PossessionEvent>) {
      state.awayPossessionEvents.push(payload);
    },
    removeMatchHomePossessionEvents(state, { payload }: PayloadAction<number>) {
      state.homePossessionEvents = state.homePossessionEvents.filter(({ id }) => id !== payload);
    },
    removeMatchAwayPossessionEvents(state, { payload }: PayloadAction<number>) {
      state.awayPossessionEvents = state.awayPossessionEvents.filter(({ id }) => id !== payload);
    },
    getMatchOvertimeMatchPlays: set('overtimePlaysRequest'),
    resetMatchScreenReducer: () => initialState,
  },
});

export const matchScreenReducer = matchScreen.reducer;
export const {
  setMatchDetails,
  updateMatchDetails,
  updateMatchPoints,
  addMatchPoints,
  setMatchPlays,
  updateMatchPlay,
  addMatchPlayPossession,
  addMatchPlayMainPlayerPossession,
  addMatchPlaySupportPlayer,
  setMatchPlayStory,
  setMatchFocusedPlayId,
  updatePossessionIncreasedEvents,
  updatePlayFinishedEvents,
  updateMatchPlayEmojiEvents,
  addMatchHomePossessionEvents,
  addMatchAwayPossessionEvents,
  removeMatchHomePossessionEvents,
  removeMatchAwayPossessionEvents,
  getMatchOvertimeMatchPlays,
  resetMatchScreenReducer,
} = matchScreen.actions;
