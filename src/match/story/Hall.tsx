import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
import { Picture } from '../../ui';
import { CloseUp } from './CloseUp';
import { Crowd } from './Crowd';
import { placed, RING, type Side, SIZE, THROWS_RATIO } from './stage';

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
  /** How far the stage lies from the edge of the side that shoots; without it the basket stands beyond all words. */
  margin?: number;
}

/** Where the throws happen: people in the shooters' colour around the others' basket, seen from the floor. */
export function Hall({ isAwayTeam, isUserPlay, side, isEmpty, isDecided, margin }: HallProps) {
  const styles = useStyles();
  const other = side === 'blue' ? 'red' : 'blue';
  const isFar = margin === undefined;
  return (
    <Animated.View
      aria-hidden
      style={[fixed.window, LIGHTS, !isAwayTeam && fixed.mirrored, isUserPlay && fixed.own, isEmpty && fixed.dim]}
    >
      <View style={[styles.stage, isFar ? fixed.farStage : { right: margin }]}>
        <CloseUp isOn={isDecided !== undefined}>
          <Picture name={`throws_hall_${side}`} resizeMode="stretch" style={isFar ? styles.wideHall : fixed.hall} />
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
const HALL_WIDTH = 1460;
const STAGE_HEIGHT = 22;
/** Of the whole width, from the edge of the side that only looks on. */
const FAR = 0.115;

const hall = (width: number) => placed([x, 58], [width, 213]);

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
  farStage: { left: `${100 * FAR}%` },
  hall: hall(HALL_WIDTH),
  glass: placed([x - 12, y + 4], [190, 190]),
  basket: placed([54, 57.25], [70, 106]),
  net: placed([x, y + 19], [37, 40]),
});

const useStyles = createStyles(({ vspt, viewportWidth }) => {
  const height = vspt(STAGE_HEIGHT);
  const toOtherEdge = ((1 - FAR) * viewportWidth * SIZE[1]) / height - x;
  return {
    stage: { position: 'absolute', height, aspectRatio: THROWS_RATIO },
    // On a tablet the people stand wider apart.
    wideHall: hall(Math.max(HALL_WIDTH, 2 * toOtherEdge)),
  };
});
