import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { type PictureName, type StageName, useScale } from '../../core';
import { Picture, Together } from '../../ui';
import { Landing } from './Landing';
import { TROPHY_SPOTS } from './trophySpots';

/** They come up from behind the title. */
const RISING = {
  animationName: { from: { opacity: 0, transform: [{ translateY: 60 }] } },
  animationDelay: 120,
  animationDuration: 380,
  animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.15),
  animationFillMode: 'backwards',
} as const;

const LIGHTING_UP = { animationName: { from: { opacity: 0 } }, animationDuration: 400 } as const;

/** Width to height of the part of a group that has to be on the screen. */
const RATIO = 5 / 3;

interface HeroesProps {
  picture: PictureName;
  /** Behind them, from one edge of the screen to the other. */
  stage?: StageName;
  /** Lands among them. */
  trophy?: PictureName;
  /** From the top of the modal's area to its frame. */
  room: number;
}

/** Those who celebrate stand behind a dialog's title, as large as the room above the dialog allows. */
export function Heroes({ picture, stage, trophy, room }: HeroesProps) {
  const { vspt, viewportWidth } = useScale();
  const behindTitle = vspt(19);
  const tall = room + behindTitle;
  const height = Math.min(tall, viewportWidth / RATIO);
  const spot = trophy && TROPHY_SPOTS[picture];
  return (
    <Together>
      {stage && (
        <Animated.View style={[fixed.place, { top: -room, width: viewportWidth, height: tall }, LIGHTING_UP]}>
          <Picture name={`stage_${stage}`} resizeMode="cover" style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <View style={[fixed.place, { top: behindTitle - height, height }]}>
        <Animated.View style={RISING}>
          <Picture name={picture} style={{ height }} />
        </Animated.View>
        {spot && (
          <>
            <Landing
              style={[
                fixed.trophy,
                {
                  bottom: height * spot.foot,
                  transform: [{ translateX: height * spot.aside }, { rotate: `${spot.lean}deg` }],
                },
              ]}
            >
              <Picture name={trophy} style={{ height: height * spot.tall }} />
            </Landing>
            <Animated.View style={[fixed.grip, RISING]}>
              <Picture name={spot.grip} style={{ height }} />
            </Animated.View>
          </>
        )}
      </View>
    </Together>
  );
}

const fixed = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
  trophy: { position: 'absolute', transformOrigin: 'bottom' },
  grip: { position: 'absolute' },
});
