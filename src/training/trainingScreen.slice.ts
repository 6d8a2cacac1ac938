import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setNewTrainingId } from '../core/actions/flips';
import { noFlip, type FlipState } from '../core/slices/flipState';
import type { Loadable } from '../core/slices/loadable';
import { addSetters, setterOf } from '../core/slices/setters';
import { stamped, type Stamped } from '../core/slices/stamped';
import { addLadderPossession, inLadderOrder } from '../core/utilities/ladder';
import type { Bonuses, CourtLevelUp, Reward, Training, TrainingChannelEvents, TrainingPlayer } from '../protocol';

/** Another player's gain, with the time of its arrival as id. */
export type TrainingPossessionEvent = TrainingChannelEvents['TrainingPossessionIncreased'] & { id: number };

export interface TrainingScreen extends FlipState {
  training: Loadable<Stamped<Training>>;
  /** In ladder order. */
  trainingPlayers: TrainingPlayer[];
  isTrainingNotStarted: boolean;
  /** The player's court is closed, or the last round has run out. */
  isTrainingClosed: boolean;
  possessionIncreasedEvents: TrainingPossessionEvent[];
  /** A round has ended and the training is not yet loaded again. */
  roundEndedEvent: boolean;
  /** Court 1 to 5, 5 on top; place 1 to 10, 1 the best. */
  userStatus: { courtNumber: number; courtPosition: number };
  /** A court reward that waits until the player's court rises on screen. */
  courtLevelUp: CourtLevelUp | null;
  bonuses: Loadable<Bonuses>;
  /** By final position. */
  topPlayersRewards: Record<string, Reward[]>;
  mvpPoints: { total: number; rewarded: number };
  /** The training that a won qualifier leads to; 0 for none. */
  newTrainingId: number;
  isStickyRowVisible: boolean;
  isLoading: boolean;
}

const initialState: TrainingScreen = {
  ...noFlip,
  training: {},
  trainingPlayers: [],
  isTrainingNotStarted: true,
  isTrainingClosed: false,
  possessionIncreasedEvents: [],
  roundEndedEvent: false,
  userStatus: { courtNumber: 5, courtPosition: 50 },
  courtLevelUp: null,
  bonuses: {},
  topPlayersRewards: {},
  mvpPoints: { total: 0, rewarded: 0 },
  newTrainingId: 0,
  isStickyRowVisible: false,
  isLoading: true,
};

const set = setterOf<TrainingScreen>();

const trainingScreen = createSlice({
  name: 'trainingScreen',
  initialState,
  reducers: {
    setTrainingIsLoading: set('isLoading'),
    setTrainingData(state, { payload }: PayloadAction<Training>) {
      state.training = stamped(payload);
    },
    setTrainingScreenPlayers: set('trainingPlayers'),
    toggleTrainingIsNotStarted: set('isTrainingNotStarted'),
    toggleIsTrainingClosed: set('isTrainingClosed'),
    addTrainingPlayerPossession(state, { payload }: PayloadAction<{ userId: number; possession: number }>) {
      state.trainingPlayers = addLadderPossession(state.trainingPlayers, payload.userId, payload.possession);
    },
    addTrainingPlayer(state, { payload }: PayloadAction<TrainingPlayer>) {
      state.trainingPlayers = inLadderOrder([...state.trainingPlayers, payload]);
    },
    updateTrainingPossessionIncreasedEvents: set('possessionIncreasedEvents'),
    addTrainingPossessionIncreasedEvents(state, { payload }: PayloadAction<TrainingPossessionEvent>) {
      state.possessionIncreasedEvents.push(payload);
    },
    removeTrainingPossessionIncreasedEvents(state, { payload }: PayloadAction<number>) {
      state.possessionIncreasedEvents = state.possessionIncreasedEvents.filter(({ id }) => id !== payload);
    },
    toggleTrainingRoundEndedEvent: set('roundEndedEvent'),
    setTrainingUserStatus: set('userStatus'),
    setTrainingOutcomeCards: set('outcomeCards'),
    setTrainingOutcomeInfo: set('outcomeInfo'),
    setTrainingFlipAnimationStep: set('flipAnimationStep'),
    setTrainingCourtLevelUp: set('courtLevelUp'),
    setTrainingBonuses: set('bonuses'),
    setTrainingTopPlayersRewards: set('topPlayersRewards'),
    setTrainingMvpPointsInfo: set('mvpPoints'),
    toggleIsStickyRowVisible: set('isStickyRowVisible'),
    resetTrainingScreenReducer: () => initialState,
  },
  extraReducers: (cases) => addSetters(cases, { newTrainingId: setNewTrainingId }),
});

export const trainingScreenReducer = trainingScreen.reducer;
export const {
  setTrainingIsLoading,
  setTrainingData,
  setTrainingScreenPlayers,
  toggleTrainingIsNotStarted,
  toggleIsTrainingClosed,
  addTrainingPlayerPossession,
  addTrainingPlayer,
  updateTrainingPossessionIncreasedEvents,
  addTrainingPossessionIncreasedEvents,
  removeTrainingPossessionIncreasedEvents,
  toggleTrainingRoundEndedEvent,
  setTrainingUserStatus,
  setTrainingOutcomeCards,
  setTrainingOutcomeInfo,
  setTrainingFlipAnimationStep,
  setTrainingCourtLevelUp,
  setTrainingBonuses,
  setTrainingTopPlayersRewards,
  setTrainingMvpPointsInfo,
  toggleIsStickyRowVisible,
  resetTrainingScreenReducer,
} = trainingScreen.actions;
