import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';
import {
  addLadderPossession,
  addSetters,
  type FlipState,
  inLadderOrder,
  type Loadable,
  noFlip,
  setNewTrainingId,
  setterOf,
  stamped,
  type Stamped,
} from '../core';
import type { Bonuses, CourtLevelUp, Training, TrainingAnswer, TrainingPlayer } from '../protocol';

/** Another player's gain: first shown above him, then added to the ladder. */
export interface PossessionEvent {
  id: number;
  userId: number;
  possession: number;
  receivedAt: number;
}

export interface TrainingScreen extends FlipState, Pick<TrainingAnswer, 'topPlayersRewards' | 'roundReward'> {
  training: Loadable<Stamped<Training>>;
  /** In ladder order. */
  trainingPlayers: TrainingPlayer[];
  isTrainingNotStarted: boolean;
  /** The player's court is closed, or the training is over. */
  isTrainingClosed: boolean;
  possessionIncreasedEvents: PossessionEvent[];
  /** The place shown on screen: court 1 to 5, 5 on top; place 1 to 10, 1 the best. */
  userStatus: { courtNumber: number; courtPosition: number };
  /** A court's reward, shown when the player has arrived on the court. */
  courtLevelUp: CourtLevelUp | null;
  bonuses: Loadable<Bonuses>;
  mvpPoints: { total: number; rewarded: number };
  /** The training that a won qualifier leads to; 0 for none. */
  newTrainingId: number;
}

const initialState: TrainingScreen = {
  ...noFlip,
  training: {},
  trainingPlayers: [],
  isTrainingNotStarted: true,
  isTrainingClosed: false,
  possessionIncreasedEvents: [],
  userStatus: { courtNumber: 1, courtPosition: 10 },
  courtLevelUp: null,
  bonuses: {},
  topPlayersRewards: {},
  mvpPoints: { total: 0, rewarded: 0 },
  newTrainingId: 0,
};

/** One after the other, since among players with equal possession the first one stays ahead. */
const addGains = (players: TrainingPlayer[], gains: readonly PossessionEvent[]) =>
  gains.reduce((ladder, { userId, possession }) => addLadderPossession(ladder, userId, possession), players);

const set = setterOf<TrainingScreen>();

const trainingScreen = createSlice({
  name: 'trainingScreen',
  initialState,
  reducers: {
    /** The players must include all gains received so far: those still shown above the players are dropped. */
    setTrainingData(state, { payload }: PayloadAction<Partial<TrainingAnswer> & { training: Training }>) {
      const { training, players = [], bonuses = {}, topPlayersRewards = {}, mvpPoints } = payload;
      state.training = stamped(training);
      state.trainingPlayers = players;
      state.possessionIncreasedEvents = [];
      state.bonuses = bonuses;
      state.topPlayersRewards = topPlayersRewards;
      state.roundReward = payload.roundReward;
      if (mvpPoints) state.mvpPoints = mvpPoints;
    },
    toggleTrainingIsNotStarted: set('isTrainingNotStarted'),
    toggleIsTrainingClosed: set('isTrainingClosed'),
    addTrainingPlayerPossession(state, { payload }: PayloadAction<{ userId: number; possession: number }>) {
      state.trainingPlayers = addLadderPossession(state.trainingPlayers, payload.userId, payload.possession);
    },
    addTrainingPlayer(state, { payload }: PayloadAction<TrainingPlayer>) {
      const others = state.trainingPlayers.filter(({ user }) => user.id !== payload.user.id);
      state.trainingPlayers = inLadderOrder([...others, payload]);
    },
    /** Shows the new gains above their players, and adds the older ones to the ladder. */
    moveTrainingGains(state, { payload }: PayloadAction<{ received: PossessionEvent[]; landsBefore: number }>) {
      // Works on the plain state: sorting the ladder for each gain would be several times slower on drafts.
      const { trainingPlayers, possessionIncreasedEvents } = current(state);
      const events = [...possessionIncreasedEvents, ...payload.received];
      const landing = events.filter(({ receivedAt }) => receivedAt <= payload.landsBefore);
      state.possessionIncreasedEvents = events.filter(({ receivedAt }) => receivedAt > payload.landsBefore);
      if (landing.length > 0) state.trainingPlayers = addGains(trainingPlayers, landing);
    },
    setTrainingUserStatus: set('userStatus'),
    setTrainingOutcomeCards: set('outcomeCards'),
    setTrainingOutcomeInfo: set('outcomeInfo'),
    setTrainingFlipAnimationStep: set('flipAnimationStep'),
    setTrainingCourtLevelUp: set('courtLevelUp'),
    /** Unlike other rewards, MVP points are the player's without collecting. */
    reachTrainingCourt(state, { payload }: PayloadAction<CourtLevelUp>) {
      state.courtLevelUp = payload;
      if (payload.reward.type === 'mvpPoints') state.mvpPoints.rewarded += payload.reward.amount;
    },
    resetTrainingScreenReducer: () => initialState,
  },
  extraReducers: (cases) => addSetters(cases, { newTrainingId: setNewTrainingId }),
});

export const trainingScreenReducer = trainingScreen.reducer;
export const {
  setTrainingData,
  toggleTrainingIsNotStarted,
  toggleIsTrainingClosed,
  addTrainingPlayerPossession,
  addTrainingPlayer,
  moveTrainingGains,
  setTrainingUserStatus,
  setTrainingOutcomeCards,
  setTrainingOutcomeInfo,
  setTrainingFlipAnimationStep,
  setTrainingCourtLevelUp,
  reachTrainingCourt,
  resetTrainingScreenReducer,
} = trainingScreen.actions;
