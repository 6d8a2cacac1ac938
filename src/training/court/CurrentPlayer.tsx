import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { useAppSelector, useScale } from '../../core';
import { gliding, PLAYER_MOVE_ANIMATION_DURATION, usePossessionFlightTarget } from '../../flip';
import type { TrainingPlayer } from '../../protocol';
import { getCourtNumber, getCourtPosition } from '../places';
import { TrainingFigure } from './TrainingFigure';

/** The left edge on the screen for each place on a court, as a share of its width. */
const POSITION_INTERPOLATION = [0.71, 0.57, 0.43, 0.28, 0.14, 0.76, 0.62, 0.47, 0.33, 0.17] as const;
const OFF_SCREEN = 30;

/** The player's own figure. When it changes courts, it runs off one side of the screen and comes in on the other. */
export function CurrentPlayer({ player }: { player: TrainingPlayer }) {
  const { viewportWidth, vspt } = useScale();
  const shownCourt = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const [walk, setWalk] = useState({ court: shownCourt, isRising: undefined as boolean | undefined });
  if (walk.court !== shownCourt) setWalk({ court: shownCourt, isRising: shownCourt > walk.court });

  const beyondLeft = -vspt(OFF_SCREEN);
  const beyondRight = viewportWidth + vspt(OFF_SCREEN);
  const court = getCourtNumber(player.position);
  const onCourt = (POSITION_INTERPOLATION[getCourtPosition(player.position) - 1] ?? 0) * viewportWidth;
  const isLeaving = court !== shownCourt;
  const left = isLeaving ? (court > shownCourt ? beyondRight : beyondLeft) : onCourt;
  const target = usePossessionFlightTarget(left);

  const arrival = walk.isRising !== undefined && {
    animationName: { from: { transform: [{ translateX: walk.isRising ? beyondLeft : beyondRight }] } },
    animationDuration: PLAYER_MOVE_ANIMATION_DURATION,
    animationTimingFunction: 'ease-in-out' as const,
  };
  return (
    <Animated.View key={shownCourt} style={[gliding, { transform: [{ translateX: left }] }, arrival]}>
      <TrainingFigure player={player} isCurrentPlayer {...target} />
    </Animated.View>
  );
}
