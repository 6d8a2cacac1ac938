import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';
import { setNewTrainingId } from '../core/actions/flips';
import { noFlip, type FlipState } from '../core/slices/flipState';
import type { Loadable } from '../core/slices/loadable';
import { addSetters, setterOf } from '../core/slices/setters';
import { stamped, type Stamped } from '../core/slices/stamped';
import { addLadderPossession, inLadderOrder } from '../core/utilities/ladder';
import type { Bonuses, CourtLevelUp, Training, TrainingAnswer, TrainingPlayer } from '../protocol';

/** Another player's gain: seen over the player at first, then added to the ladder. */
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
  /** The player's court is closed, or the last round has run out. */
  isTrainingClosed: boolean;
  possessionIncreasedEvents: PossessionEvent[];
  /** What is on show: court 1 to 5, 5 on top; place 1 to 10, 1 the best. */
  userStatus: { courtNumber: number; courtPosition: number };
  /** A court reward that waits until the player has arrived on the court. */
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

/** Each at its time: the order in which equals have come decides who of them is ahead. */
const addGains = (players: TrainingPlayer[], gains: readonly PossessionEvent[]) =>
  gains.reduce((ladder, { userId, possession }) => addLadderPossession(ladder, userId, possession), players);

const set = setterOf<TrainingScreen>();

const trainingScreen = createSlice({
  name: 'trainingScreen',
  initialState,
  reducers: {
    /** An answer of the server; it holds every gain that was received before. */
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
    /** New gains go up into the air, and older ones come down on the ladder. */
    moveTrainingGains(state, { payload }: PayloadAction<{ received: PossessionEvent[]; landsBefore: number }>) {
      // The ladder is sorted anew for each gain: on drafts that would take several times as long.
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
    /** Points for the season are the player's own at once. */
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
