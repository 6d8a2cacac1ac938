import { useEffect, useEffectEvent } from 'react';
import {
  dispatch,
  ModalTypes,
  removeModalByType,
  openOnce,
  toggleAutoAttack,
  unshiftModal,
  useAppSelector,
} from '../../core';
import { nameOfCourt } from '../load/showTraining';
import { useHasArrived } from './useHasArrived';

/** The player comes in on the new court and is seen there for a moment before the reward covers it. */
const REST = 900;

/** A court that the player has reached for the first time gives a reward, once he stands on it. */
export function CourtLevelUpSyncHandler() {
  const trainingId = useAppSelector(({ trainingScreen }) => trainingScreen.training.id);
  const courtLevelUp = useAppSelector(({ trainingScreen }) => trainingScreen.courtLevelUp);
  const hasArrived = useHasArrived();
  const court = courtLevelUp?.court;

  const open = useEffectEvent(() => {
    if (!courtLevelUp || !trainingId) return;
    const entry = { type: ModalTypes.TrainingCourtLevelUp, data: { courtLevelUp, trainingId } };
    openOnce(nameOfCourt(trainingId, courtLevelUp), entry, () => {
      // A higher court may have been reached since the last one was announced.
      dispatch(removeModalByType(entry.type));
      dispatch(unshiftModal(entry));
    });
  });
  useEffect(() => {
    if (!court) return undefined;
    dispatch(toggleAutoAttack(false));
    if (!hasArrived) return undefined;
    const timer = setTimeout(open, REST);
    return () => clearTimeout(timer);
  }, [court, hasArrived]);
  return null;
}
