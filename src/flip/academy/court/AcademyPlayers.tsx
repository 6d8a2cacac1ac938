import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../../core';
import { PlayerSlidingTrack } from '../../components/PlayerSlidingTrack';
import { Opponents, type Slot } from '../../court/Opponents';
import { PlayerLayout } from '../../court/PlayerLayout';
import { SlidingCourt } from '../../court/SlidingCourt';
import { SIDE_SWITCH_ANIMATION_DURATION, useCourtPosition } from '../courtPlace';
import { CurrentPlayer } from './CurrentPlayer';

const SLOTS: readonly Slot[] = [
  { track: 3, end: 'right', distance: 0.33, step: 0.2 },
  { track: 1, end: 'right', distance: 0.47, step: 0.2 },
  { track: 3, end: 'right', distance: 0.61, step: 0.2 },
  { track: 1, end: 'right', distance: 0.75, step: 0.2 },
  { track: 3, end: 'left', distance: 0.88, step: 0.65, isShared: true },
  { track: 1, end: 'left', distance: 0.75, step: 0.2 },
  { track: 3, end: 'left', distance: 0.61, step: 0.2 },
  { track: 1, end: 'left', distance: 0.47, step: 0.2 },
  { track: 3, end: 'left', distance: 0.33, step: 0.2 },
];

const LAST_PLACE = 10;

/** The ten players of the race, on the half of the court where the player stands. */
export function AcademyPlayers() {
  const players = useAppSelector(({ academyScreen }) => academyScreen.academyPlayers);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const place = useCourtPosition();
  const current = players.find(({ user }) => user.id === userId);
  return (
    <View style={fixed.court}>
      <SlidingCourt place={place} duration={SIDE_SWITCH_ANIMATION_DURATION}>
        <Opponents
          slots={SLOTS}
          opponents={players.filter((player) => player !== current)}
          placeOf={({ position }) => position}
          ownPlace={current?.position ?? LAST_PLACE}
          figure={PlayerLayout}
        />
      </SlidingCourt>
      {current && (
        <PlayerSlidingTrack track={2}>
          <CurrentPlayer player={current} />
        </PlayerSlidingTrack>
      )}
    </View>
  );
}

const fixed = StyleSheet.create({ court: { ...StyleSheet.absoluteFill } });
