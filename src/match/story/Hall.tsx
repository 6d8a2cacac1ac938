import { type ImageStyle, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
import { Picture } from '../../ui';
import { CloseUp } from './CloseUp';
import { Crowd } from './Crowd';
import { HALL, placed, RING, roomOf, type Side, STAGE_HEIGHT, STAGE_MARGIN, THROWS_RATIO } from './stage';

export interface HallProps {
  isAwayTeam: boolean;
  /** Transparent, for the highlight behind it. */
  isUserPlay: boolean;
  /** The colour of the shooting side. */
  side: Side;
  /** Nobody is shooting, so the lights are dimmed. */
  isEmpty: boolean;
  /** The play that was won here: its number picks the player in the air, and from where we see the hall. */
  wonPlay?: number;
  /** Whether the throw that decides the match scores; undefined during other throws. */
  isDecided?: boolean;
}

/** The background of the throws: the opponents' basket, and spectators in the shooters' colour. */
export function Hall({ isAwayTeam, isUserPlay, side, isEmpty, wonPlay, isDecided }: HallProps) {
  const styles = useStyles();
  const other = side === 'blue' ? 'red' : 'blue';
  return (
    <Animated.View
      aria-hidden
      style={[
        fixed.window,
        LIGHTS,
        !isAwayTeam && fixed.mirrored,
        isUserPlay && fixed.own,
        isEmpty && wonPlay === undefined && fixed.dim,
      ]}
    >
      <View style={styles.stage}>
        <CloseUp isOn={isDecided !== undefined}>
          <Picture
            name={`throws_hall_${side}`}
            resizeMode="stretch"
            style={[fixed.hall, wonPlay !== undefined && VIEWS[wonPlay % VIEWS.length]]}
          />
          {isDecided !== undefined && <Crowd side={side} isScored={isDecided} />}
          <Picture name={`throws_glass_${other}`} resizeMode="stretch" style={fixed.glass} />
          {isEmpty && (
            <>
              <Picture name={`${other}Basket`} resizeMode="stretch" style={fixed.basket} />
              <Picture name={`${other}BasketNet`} resizeMode="stretch" style={fixed.net} />
            </>
          )}
          {wonPlay !== undefined && <Picture name={scorerOf(wonPlay, side)} style={fixed.scorer} />}
        </CloseUp>
      </View>
    </Animated.View>
  );
}

/** The lights go on when the first shooter appears. */
const LIGHTS = { transitionProperty: 'opacity', transitionDuration: 400 } as const;

const SCORERS = [1, 2, 3, 4] as const;
const scorerOf = (play: number, side: Side) => `scorer_${SCORERS[play % SCORERS.length] ?? 1}_${side}` as const;

/** From nearer, and from the other side of the hall. */
const VIEWS: readonly ImageStyle[] = [
  {},
  { transform: [{ translateX: -24 }, { scale: 1.3 }] },
  { transform: [{ translateX: 30 }, { scaleX: -1.12 }, { scaleY: 1.12 }] },
];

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
  // With the ball over the ring, and whole in a row of the list.
  scorer: placed([x + 42, y + 7], [147, 170]),
});

const useStyles = createStyles((scale) => ({
  stage: {
    position: 'absolute',
    right: scale.hspt(STAGE_MARGIN) + roomOf(scale).offset,
    height: scale.vspt(STAGE_HEIGHT),
    aspectRatio: THROWS_RATIO,
  },
}));
