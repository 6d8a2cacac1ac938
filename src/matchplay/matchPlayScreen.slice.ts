import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { noFlip, type FlipState } from '../core/slices/flipState';
import type { Loadable } from '../core/slices/loadable';
import { setterOf } from '../core/slices/setters';
import type { Bonuses, MatchChannelEvents, MatchPlay, Supporter } from '../protocol';

/** With the time of its arrival as id. */
type PossessionEvent = MatchChannelEvents['MatchPlayPossessionIncreased'] & { id: number };

export interface PlayerEmoji {
  userId: number;
  /** 0 for none. */
  emoji: number;
}

export interface MatchPlayScreen extends FlipState {
  matchPlay: Loadable<MatchPlay>;
  bonuses: Loadable<Bonuses>;
  /** The "+N" alerts of each side. */
  homePossessionEvents: PossessionEvent[];
  awayPossessionEvents: PossessionEvent[];
  isPlayClosed: boolean;
  isStoryIntroFinished: boolean;
  scoreChanceTooltip: boolean;
  emojis: PlayerEmoji[];
  /** The emoji picker is open. */
  emojiOptions: boolean;
  /** When the play was stored: its `endsIn` counts from there. */
  updatedAt: number;
  /** The last change by another player, for the supporters' burst. */
  animatedMatchPlayEmoji: { playId: number; userId: number; emojiId: number } | null;
}

const initialState: MatchPlayScreen = {
  ...noFlip,
  matchPlay: {},
  bonuses: {},
  homePossessionEvents: [],
  awayPossessionEvents: [],
  isPlayClosed: false,
  isStoryIntroFinished: false,
  scoreChanceTooltip: false,
  emojis: [],
  emojiOptions: false,
  updatedAt: 0,
  animatedMatchPlayEmoji: null,
};

const set = setterOf<MatchPlayScreen>();

/** A player who is neither a main player nor a supporter yet joins the supporters. */
const addPlayerPossession = (
  { matchPlay }: MatchPlayScreen,
  { players, side }: { players: 'homePlayers' | 'awayPlayers'; side: 'home' | 'away' },
  gain: Supporter,
) => {
  if (matchPlay.id === undefined) return;
  const isPlayer = ({ user }: Pick<Supporter, 'user'>) => user.id === gain.user.id;
  const player = matchPlay[players].find(isPlayer) ?? matchPlay.rankings[side].find(isPlayer);
  if (player) player.possession += gain.possession;
  else matchPlay.rankings[side].push(gain);
};

const matchPlayScreen = createSlice({
  name: 'matchPlayScreen',
  initialState,
  reducers: {
    setMatchPlay(state, { payload }: PayloadAction<MatchPlay>) {
      state.matchPlay = payload;
      state.isPlayClosed = payload.finished;
      state.updatedAt = Date.now();
    },
    setMatchBonuses: set('bonuses'),
    addMatchPlayHomePossessionEvents(state, { payload }: PayloadAction<PossessionEvent>) {
      state.homePossessionEvents.push(payload);
    },
    addMatchPlayAwayPossessionEvents(state, { payload }: PayloadAction<PossessionEvent>) {
      state.awayPossessionEvents.push(payload);
    },
    removeMatchPlayHomePossessionEvents(state, { payload }: PayloadAction<number>) {
      state.homePossessionEvents = state.homePossessionEvents.filter(({ id }) => id !== payload);
    },
    removeMatchPlayAwayPossessionEvents(state, { payload }: PayloadAction<number>) {
      state.awayPossessionEvents = state.awayPossessionEvents.filter(({ id }) => id !== payload);
    },
    clearMatchPlayPossessionEvents(state) {
      state.homePossessionEvents = [];
      state.awayPossessionEvents = [];
    },
    addMatchPlayHomePossession({ matchPlay }, { payload }: PayloadAction<number>) {
      if (matchPlay.id !== undefined) matchPlay.homePossession += payload;
    },
    addMatchPlayAwayPossession({ matchPlay }, { payload }: PayloadAction<number>) {
      if (matchPlay.id !== undefined) matchPlay.awayPossession += payload;
    },
    addMatchPlayHomePlayerPossession(state, { payload }: PayloadAction<Supporter>) {
      addPlayerPossession(state, { players: 'homePlayers', side: 'home' }, payload);
    },
    addMatchPlayAwayPlayerPossession(state, { payload }: PayloadAction<Supporter>) {
      addPlayerPossession(state, { players: 'awayPlayers', side: 'away' }, payload);
    },
    setOutcomeCards: set('outcomeCards'),
    setOutcomeInfo: set('outcomeInfo'),
    setFlipAnimationStep: set('flipAnimationStep'),
    toggleIsPlayClosed: set('isPlayClosed'),
    toggleIsStoryIntroFinished: set('isStoryIntroFinished'),
    setMatchPlayEmojis: set('emojis'),
    updateMatchPlayEmojis(state, { payload }: PayloadAction<PlayerEmoji>) {
      const entry = state.emojis.find(({ userId }) => userId === payload.userId);
      if (entry) entry.emoji = payload.emoji;
      else state.emojis.push(payload);
    },
    toggleMatchPlayEmojiOptions: set('emojiOptions'),
    toggleScoreChanceTooltip: set('scoreChanceTooltip'),
    setAnimatedMatchPlayEmoji: set('animatedMatchPlayEmoji'),
    resetMatchPlayScreenReducer: () => initialState,
  },
});

export const matchPlayScreenReducer = matchPlayScreen.reducer;
export const {
  setMatchPlay,
  setMatchBonuses,
  addMatchPlayHomePossessionEvents,
  addMatchPlayAwayPossessionEvents,
  removeMatchPlayHomePossessionEvents,
  removeMatchPlayAwayPossessionEvents,
  clearMatchPlayPossessionEvents,
  addMatchPlayHomePossession,
  addMatchPlayAwayPossession,
  addMatchPlayHomePlayerPossession,
  addMatchPlayAwayPlayerPossession,
  setOutcomeCards,
  setOutcomeInfo,
  setFlipAnimationStep,
  toggleIsPlayClosed,
  toggleIsStoryIntroFinished,
  setMatchPlayEmojis,
  updateMatchPlayEmojis,
  toggleMatchPlayEmojiOptions,
  toggleScoreChanceTooltip,
  setAnimatedMatchPlayEmoji,
  resetMatchPlayScreenReducer,
} = matchPlayScreen.actions;
