import { useEffect, useEffectEvent } from 'react';
import { dispatch, useAppSelector, useTimeout } from '../../core';
import { ownEntryOf } from '../ladder';
import { getCourtNumber, getCourtPosition, PLACES } from '../places';
import { setTrainingUserStatus } from '../trainingScreen.slice';

/** Milliseconds in which the player's figure runs off the old court. */
const COURT_CHANGE_ANIMATION = 600;

/** Follows the player's place on the ladder; a change of court waits for its animation. */
export function UserPositionChangeHandler() {
  const position = useAppSelector((state) => ownEntryOf(state)?.position ?? PLACES);
  const shownCourt = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const courtNumber = getCourtNumber(position);
  const courtPosition = getCourtPosition(position);

  const show = () => dispatch(setTrainingUserStatus({ courtNumber, courtPosition }));
  const follow = useEffectEvent(show);
  useEffect(() => {
    if (courtNumber === shownCourt) follow();
  }, [courtNumber, courtPosition, shownCourt]);
  useTimeout(show, courtNumber !== shownCourt && COURT_CHANGE_ANIMATION, courtNumber);
  return null;
}
