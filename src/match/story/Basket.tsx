import { StyleSheet, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { Picture } from '../../ui';
import { CloseUp } from './CloseUp';
import { Cameras, Crowd } from './Crowd';
import {
  atRing,
  enlarged,
  placed,
  RING,
  roomOf,
  type SideColour,
  STAGE_HEIGHT,
  STAGE_MARGIN,
  THROWS_RATIO,
} from './stage';

interface BasketProps {
  isAwayTeam: boolean;
  /** The colour of the shooting side. */
  side: SideColour;
  /** Nobody is shooting yet, so the ring and its net do not move. */
  isStill: boolean;
  zoom: number;
  /** Whether the throw that decides the match scores; undefined during other throws. */
  isDecided?: boolean;
}

/** The opponents' basket, and the spectators who rise behind it for the throw that decides the match. */
export function Basket({ isAwayTeam, side, isStill, zoom, isDecided }: BasketProps) {
  const styles = useStyles();
  const scale = useScale();
  const { sight, offset } = roomOf(scale, zoom);
  const other = side === 'blue' ? 'red' : 'blue';
  const right = scale.hspt(STAGE_MARGIN) + offset;
  return (
    <View aria-hidden style={[fixed.window, !isAwayTeam && fixed.mirrored]}>
      <View style={[styles.stage, { right }, enlarged(zoom, RING[0] + sight.distance)]}>
        <CloseUp isOn={isDecided !== undefined}>
          {isDecided === undefined ? <Cameras /> : <Crowd side={side} isScored={isDecided} />}
          <Picture name={`throws_glass_${other}`} resizeMode="stretch" style={fixed.glass} />
          {isStill && (
            <>
              <Picture name={`${other}Basket`} resizeMode="stretch" style={fixed.ring} />
              <Picture name={`${other}BasketNet`} resizeMode="stretch" style={fixed.net} />
            </>
          )}
        </CloseUp>
      </View>
    </View>
  );
}

const fixed = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
  glass: placed(atRing(-40, 4), [190, 190]),
  ring: placed(atRing(-16, -14.75), [70, 106]),
  net: placed(atRing(0, 19), [37, 40]),
});

const useStyles = createStyles(({ vspt }) => ({
  stage: { position: 'absolute', height: vspt(STAGE_HEIGHT), aspectRatio: THROWS_RATIO },
}));
