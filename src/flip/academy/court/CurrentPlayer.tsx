import Animated from 'react-native-reanimated';
import { useScale } from '../../../core';
import type { AcademyPlayer } from '../../academyScreen.slice';
import { gliding } from '../../court/gliding';
import { PlayerLayout } from '../../court/PlayerLayout';
import { usePossessionFlightTarget } from '../../court/usePossessionFlightTarget';
import { AnimatedPointer } from './AnimatedPointer';

/** The left edge on the screen for each place, as a share of its width; both halves of the court fill the screen. */
const POSITION_INTERPOLATION = [0.73, 0.6, 0.46, 0.32, 0.19, 0.72, 0.58, 0.44, 0.3, 0.17] as const;

export function CurrentPlayer({ player }: { player: AcademyPlayer }) {
  const { viewportWidth } = useScale();
  const left = POSITION_INTERPOLATION[(player.position - 1) % POSITION_INTERPOLATION.length] ?? 0;
  const target = usePossessionFlightTarget(left);
  return (
    <Animated.View style={[gliding, { transform: [{ translateX: left * viewportWidth }] }]}>
      <PlayerLayout player={player} isCurrentPlayer {...target} />
      <AnimatedPointer />
    </Animated.View>
  );
}
