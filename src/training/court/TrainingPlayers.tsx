import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../core';
import { type FigureProps, Opponents, PlayerSlidingTrack, type Slot, SlidingCourt } from '../../flip';
import type { TrainingPlayer } from '../../protocol';
import { useLadder, useOwnEntry } from '../ladder';
import { getCourtNumber, getCourtPosition } from '../places';
import { AdjacentCourtPlayer } from './AdjacentCourtPlayer';
import { SIDE_SWITCH_ANIMATION_DURATION } from './CourtLayout';
import { CurrentPlayer } from './CurrentPlayer';
import { PossessionIncreasedAlert } from './PossessionIncreasedAlert';
import { TrainingFigure } from './TrainingFigure';

const STEP = 0.09;

const SLOTS: readonly Slot[] = [
  { track: 1, end: 'right', distance: 0.3, step: STEP },
  { track: 3, end: 'right', distance: 0.445, step: STEP },
  { track: 1, end: 'right', distance: 0.59, step: STEP },
  { track: 3, end: 'right', distance: 0.735, step: STEP },
  { track: 1, end: 'left', distance: 0.88, step: 0.65, isShared: true },
  { track: 3, end: 'left', distance: 0.735, step: STEP },
  { track: 1, end: 'left', distance: 0.59, step: STEP },
  { track: 3, end: 'left', distance: 0.445, step: STEP },
  { track: 1, end: 'left', distance: 0.3, step: STEP },
];

function OpponentPlayer({ player, edge }: FigureProps<TrainingPlayer>) {
  return (
    <TrainingFigure player={player}>
      <PossessionIncreasedAlert user={player.user} edge={edge} />
    </TrainingFigure>
  );
}

interface Sight {
  ladder: readonly TrainingPlayer[];
  own?: TrainingPlayer;
}

/** Everyone on the player's court. */
export function TrainingPlayers() {
  const ladder = useLadder();
  const own = useOwnEntry();
  const courtNumber = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const courtPosition = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtPosition);

  // While the player runs over to another court, those whom he leaves stay as they were.
  const [sight, setSight] = useState<Sight>({ ladder, own });
  const isHere = !own || getCourtNumber(own.position) === courtNumber;
  if (isHere && sight.ladder !== ladder) setSight({ ladder, own });
  // Fifty players win all the time: their figures move when there is time between two frames.
  const crowd = useDeferredValue(sight);
  const opponents = crowd.ladder.filter(
    (player) => player !== crowd.own && getCourtNumber(player.position) === courtNumber,
  );

  return (
    <View style={StyleSheet.absoluteFill}>
      <SlidingCourt court={courtNumber} place={courtPosition} duration={SIDE_SWITCH_ANIMATION_DURATION}>
        <Opponents
          slots={SLOTS}
          opponents={opponents}
          placeOf={({ position }) => getCourtPosition(position)}
          ownPlace={getCourtPosition(crowd.own?.position ?? 1)}
          figure={OpponentPlayer}
        />
        <AdjacentCourtPlayer />
        <AdjacentCourtPlayer nextCourtPlyer />
      </SlidingCourt>
      {own && (
        <PlayerSlidingTrack track={2}>
          <CurrentPlayer player={own} />
        </PlayerSlidingTrack>
      )}
    </View>
  );
}
