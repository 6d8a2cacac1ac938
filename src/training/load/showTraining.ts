import {
  addLadderPossession,
  addModal,
  dispatch,
  wasOpened,
  type ModalEntry,
  ModalTypes,
  readState,
  removeModalByType,
  serverNow,
  setCloverProgress,
  setNewTrainingId,
  openOnce,
  toggleAutoAttack,
} from '../../core';
import type { CourtLevelUp, Id, TrainingAnswer } from '../../protocol';
import { ownEntryOf, ownStatusOf, TRAINING_TYPES } from '../ladder';
import {
  setTrainingCourtLevelUp,
  setTrainingData,
  setTrainingUserStatus,
  toggleTrainingIsNotStarted,
} from '../trainingScreen.slice';
import { type Totals, totalsOf, mergeGains } from './mergeGains';

export type LoadedTraining = Partial<TrainingAnswer> & Pick<TrainingAnswer, 'training' | 'players'>;

export const nameOfCourt = (trainingId: Id | undefined, { court }: CourtLevelUp) =>
  `training ${trainingId} court ${court}`;

/** The last round's reward can no longer be had. */
const offerReward = (entry: ModalEntry) => {
  dispatch(toggleAutoAttack(false));
  dispatch(removeModalByType(entry.type));
  dispatch(addModal(entry));
};

/** What the player has to see before he goes on, whichever answer is the first to say so. */
export const openNotices = ({ training, roundReward }: LoadedTraining) => {
  const { id: trainingId, round, type, finished } = training;
  const isOver = finished && type !== TRAINING_TYPES.QUALIFIER;
  if (isOver || ownEntryOf(readState())?.eliminated) {
    openOnce(`training ${trainingId} ${isOver ? 'over' : 'lost'}`, { type: ModalTypes.TrainingRanking });
  }
  if (!roundReward || roundReward.amount <= 0 || finished) return;
  const data = { reward: roundReward, round, trainingId };
  openOnce(`training ${trainingId} round ${round}`, { type: ModalTypes.TrainingRoundReward, data }, offerReward);
};

/**
 * Puts an answer on the screen. `flying` is what the server has counted for the player and the ladder gets when it lands;
 * `asked` is what was known when the training was asked for.
 */
export const showTraining = (answer: LoadedTraining, flying: number, asked: Totals) => {
  const { training, courtLevelUp, cloverProgress } = answer;
  const { trainingScreen, userProfile } = readState();
  const isSame = trainingScreen.training.id === training.id;
  const merged = isSame ? mergeGains(answer.players, asked, totalsOf(trainingScreen)) : answer.players;
  const players = addLadderPossession(merged, userProfile.userId, -flying);

  dispatch(setTrainingData({ ...answer, players }));
  dispatch(toggleTrainingIsNotStarted(Date.parse(training.startAt.datetime) > serverNow()));
  // A reward that the player has left for now does not stop him again before he comes back.
  const isOpen = !courtLevelUp || !wasOpened(nameOfCourt(training.id, courtLevelUp)) || trainingScreen.courtLevelUp;
  dispatch(setTrainingCourtLevelUp(isOpen ? (courtLevelUp ?? null) : null));
  if (cloverProgress) dispatch(setCloverProgress(cloverProgress));
  if (!isSame) {
    dispatch(setTrainingUserStatus(ownStatusOf(readState())));
    dispatch(setNewTrainingId(0));
  }
};
