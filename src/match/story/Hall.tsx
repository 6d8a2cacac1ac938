import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
import { Picture } from '../../ui';
import { CloseUp } from './CloseUp';
import { Crowd } from './Crowd';
import { HALL, placed, RING, roomOf, type Side, STAGE_HEIGHT, STAGE_MARGIN, THROWS_RATIO } from './stage';

export interface HallProps {
  isAwayTeam: boolean;
  /** The light behind it shines through. */
  isUserPlay: boolean;
  /** The colour of the side that shoots. */
  side: Side;
  /** Nobody shoots: the lamps are down. */
  isEmpty: boolean;
  /** Whether the throw that decides the match goes in, while it is shown. */
  isDecided?: boolean;
}

/** Where the throws happen: people in the shooters' colour around the others' basket, seen from the floor. */
export function Hall({ isAwayTeam, isUserPlay, side, isEmpty, isDecided }: HallProps) {
  const styles = useStyles();
  const other = side === 'blue' ? 'red' : 'blue';
  return (
    <Animated.View
      aria-hidden
      style={[fixed.window, LIGHTS, !isAwayTeam && fixed.mirrored, isUserPlay && fixed.own, isEmpty && fixed.dim]}
    >
      <View style={styles.stage}>
        <CloseUp isOn={isDecided !== undefined}>
          <Picture name={`throws_hall_${side}`} resizeMode="stretch" style={fixed.hall} />
          {isDecided !== undefined && <Crowd side={side} isScored={isDecided} />}
          <Picture name={`throws_glass_${other}`} resizeMode="stretch" style={fixed.glass} />
          {isEmpty && (
            <>
              <Picture name={`${other}Basket`} resizeMode="stretch" style={fixed.basket} />
              <Picture name={`${other}BasketNet`} resizeMode="stretch" style={fixed.net} />
            </>
          )}
        </CloseUp>
      </View>
    </Animated.View>
  );
}

/** They go on when the first shooter comes. */
const LIGHTS = { transitionProperty: 'opacity', transitionDuration: 400 } as const;

const [x, y] = RING;

const fixed = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  own: { opacity: 0.84 },
  dim: { opacity: 0.6 },
  mirrored: { transform: [{ scaleX: -1 }] },
  hall: placed([HALL.middle, 58], [HALL.width, 213]),
  glass: placed([x - 12, y + 4], [190, 190]),
  basket: placed([54, 57.25], [70, 106]),
  net: placed([x, y + 19], [37, 40]),
});

const useStyles = createStyles((scale) => ({
  stage: {
    position: 'absolute',
    right: scale.hspt(STAGE_MARGIN) + roomOf(scale).offset,
    height: scale.vspt(STAGE_HEIGHT),
    aspectRatio: THROWS_RATIO,
  },
}));
