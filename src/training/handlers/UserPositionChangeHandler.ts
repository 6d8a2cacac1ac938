import { useEffect, useEffectEvent } from 'react';
import { dispatch, useAppSelector } from '../../core';
import { ownEntryOf } from '../ladder';
import { getCourtNumber, getCourtPosition, PLACES } from '../places';
import { setTrainingUserStatus } from '../trainingScreen.slice';

/** Milliseconds in which the player's figure runs off the old court. */
export const COURT_CHANGE_ANIMATION = 600;

/** Follows the player's place on the ladder; a change of court waits for its animation. */
export function UserPositionChangeHandler() {
  const position = useAppSelector((state) => ownEntryOf(state)?.position ?? PLACES);
  const shownCourt = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const courtNumber = getCourtNumber(position);
  const courtPosition = getCourtPosition(position);

  const show = useEffectEvent(() => dispatch(setTrainingUserStatus({ courtNumber, courtPosition })));
  useEffect(() => {
    if (courtNumber === shownCourt) show();
  }, [courtNumber, courtPosition, shownCourt]);
  useEffect(() => {
    if (courtNumber === shownCourt) return;
    const timer = setTimeout(show, COURT_CHANGE_ANIMATION);
    return () => clearTimeout(timer);
  }, [courtNumber, shownCourt]);
  return null;
}
