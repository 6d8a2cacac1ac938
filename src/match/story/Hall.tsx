import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, useScale } from '../../core';
import { Picture } from '../../ui';
import { CloseUp } from './CloseUp';
import { Crowd } from './Crowd';
import {
  enlarged,
  HALL,
  type Nearness,
  placed,
  RING,
  roomOf,
  SHOOTER,
  type Side,
  SIZE,
  STAGE_HEIGHT,
  STAGE_MARGIN,
  THROWS_RATIO,
} from './stage';

interface HallProps {
  isAwayTeam: boolean;
  /** Transparent, for the highlight behind it. */
  isUserPlay: boolean;
  /** The colour of the shooting side. */
  side: Side;
  /** Nobody is shooting, so the lights are dimmed. */
  isEmpty: boolean;
  nearness: Nearness;
  /** Whether the throw that decides the match scores; undefined during other throws. */
  isDecided?: boolean;
}

/** The background of the throws: the opponents' basket, and spectators in the shooters' colour. */
export function Hall({ isAwayTeam, isUserPlay, side, isEmpty, nearness, isDecided }: HallProps) {
  const styles = useStyles();
  const scale = useScale();
  const { sight, offset } = roomOf(scale, nearness);
  const other = side === 'blue' ? 'red' : 'blue';
  return (
    <Animated.View
      aria-hidden
      style={[fixed.window, LIGHTS, !isAwayTeam && fixed.mirrored, isUserPlay && fixed.own, isEmpty && fixed.dim]}
    >
      <View style={[styles.cut, { borderColor: EDGES[side] }]}>
        <View style={fixed.upright}>
          <View
            style={[
              styles.stage,
              { right: scale.hspt(STAGE_MARGIN) + offset - styles.cut.right },
              enlarged(sight.zoom, RING[0] + sight.distance),
            ]}
          >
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
        </View>
      </View>
    </Animated.View>
  );
}

/** The lights go on when the first shooter appears. */
const LIGHTS = { transitionProperty: 'opacity', transitionDuration: 400 } as const;

/** The edge between the hall and the shooter's name. */
const EDGES = { blue: 'rgb(190, 220, 255)', red: 'rgb(255, 190, 180)' };
const SLANT = 13;

const [x, y] = RING;

const fixed = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  upright: { ...StyleSheet.absoluteFill, justifyContent: 'center', transform: [{ skewX: `${SLANT}deg` }] },
  own: { opacity: 0.84 },
  dim: { opacity: 0.6 },
  mirrored: { transform: [{ scaleX: -1 }] },
  hall: placed([HALL.middle, 58], [HALL.width, 213]),
  glass: placed([x - 12, y + 4], [190, 190]),
  basket: placed([54, 57.25], [70, 106]),
  net: placed([x, y + 19], [37, 40]),
});

const useStyles = createStyles(({ vspt, hspt }) => ({
  // Ends behind the shooter.
  cut: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -vspt(20),
    right: hspt(STAGE_MARGIN) + (vspt(STAGE_HEIGHT) / SIZE[1]) * (SIZE[0] - SHOOTER) - vspt(6),
    overflow: 'hidden',
    borderRightWidth: 3,
    transform: [{ skewX: `-${SLANT}deg` }],
  },
  stage: {
    position: 'absolute',
    height: vspt(STAGE_HEIGHT),
    aspectRatio: THROWS_RATIO,
  },
}));
