import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector, useUnhurriedSelector } from '../../core';
import { type FigureProps, Opponents, PlayerSlidingTrack, type Slot, SlidingCourt } from '../../flip';
import type { TrainingPlayer } from '../../protocol';
import type { RootState } from '../../store';
import { ladderOf, ownEntryOf, useOwnEntry } from '../ladder';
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

const crowdOf = (state: RootState) => ({ ladder: ladderOf(state), own: ownEntryOf(state) });

function CourtOpponents({ courtNumber }: { courtNumber: number }) {
  const crowd = useUnhurriedSelector(crowdOf, courtNumber);
  // While the player runs to another court, the players of the old one stay as they were.
  const [{ ladder, own }, setSight] = useState(crowd);
  const isHere = !crowd.own || getCourtNumber(crowd.own.position) === courtNumber;
  if (isHere && ladder !== crowd.ladder) setSight(crowd);

  return (
    <Opponents
      slots={SLOTS}
      opponents={ladder.filter((player) => player !== own && getCourtNumber(player.position) === courtNumber)}
      placeOf={({ position }) => getCourtPosition(position)}
      ownPlace={getCourtPosition(own?.position ?? 1)}
      figure={OpponentPlayer}
    />
  );
}

/** All players on the player's court. */
export function TrainingPlayers() {
  const own = useOwnEntry();
  const courtNumber = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const courtPosition = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtPosition);

  return (
    <View style={StyleSheet.absoluteFill}>
      <SlidingCourt court={courtNumber} place={courtPosition} duration={SIDE_SWITCH_ANIMATION_DURATION}>
        <CourtOpponents courtNumber={courtNumber} />
        <AdjacentCourtPlayer courtNumber={courtNumber} />
        <AdjacentCourtPlayer courtNumber={courtNumber} nextCourtPlyer />
      </SlidingCourt>
      {own && (
        <PlayerSlidingTrack track={2}>
          <CurrentPlayer player={own} />
        </PlayerSlidingTrack>
      )}
    </View>
  );
}
