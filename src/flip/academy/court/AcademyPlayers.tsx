import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector, useScale } from '../../../core';
import { PlayerSlidingTrack, type Track } from '../../components/PlayerSlidingTrack';
import { COURT_WIDTH, SIDE_SWITCH_ANIMATION_DURATION, UPPER_PLACES } from '../courtPlace';
import { CurrentPlayer, gliding } from './CurrentPlayer';
import { SLOTS, stepAside } from './opponents';
import { PlayerLayout } from './PlayerLayout';

const LAST_PLACE = 10;

/** The ten players of the race, on the half of the court where the player stands. */
export function AcademyPlayers() {
  const { viewportWidth } = useScale();
  const players = useAppSelector(({ academyScreen }) => academyScreen.academyPlayers);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const current = players.find(({ user }) => user.id === userId);
  const opponents = players.filter((player) => player !== current);
  const isUpper = (current?.position ?? 1) <= UPPER_PLACES;

  const opponentsOn = (track: Track) =>
    opponents.map((player, index) => {
      const slot = SLOTS[index];
      if (slot?.track !== track) return null;
      const aside = stepAside(slot, player.position, current?.position ?? LAST_PLACE);
      return (
        <Animated.View
          key={player.user.id}
          style={[
            gliding,
            { [slot.end]: slot.distance * viewportWidth, transform: [{ translateX: aside * viewportWidth }] },
          ]}
        >
          <PlayerLayout player={player} />
        </Animated.View>
      );
    });

  return (
    <View style={fixed.court}>
      <Animated.View
        style={[
          strip,
          {
            width: COURT_WIDTH * viewportWidth,
            transform: [{ translateX: isUpper ? (1 - COURT_WIDTH) * viewportWidth : 0 }],
          },
        ]}
      >
        <PlayerSlidingTrack track={1}>{opponentsOn(1)}</PlayerSlidingTrack>
        <PlayerSlidingTrack track={3}>{opponentsOn(3)}</PlayerSlidingTrack>
      </Animated.View>
      {current && (
        <PlayerSlidingTrack track={2}>
          <CurrentPlayer player={current} />
        </PlayerSlidingTrack>
      )}
    </View>
  );
}

const strip = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  transitionProperty: 'transform',
  transitionDuration: SIDE_SWITCH_ANIMATION_DURATION,
  transitionTimingFunction: 'ease-in-out',
} as const;

const fixed = StyleSheet.create({ court: { ...StyleSheet.absoluteFill } });
