import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type PictureName, useAppSelector } from '../../core';
import { Picture, preloadPictures } from '../../ui';
import type { FlipCycle } from '../cycle/FlipCycle';
import { OUTCOME_TYPES } from '../../protocol';

/** The floor below each court's picture. */
const FLOORS: Partial<Record<PictureName, PictureName>> = {
  bg_training_court_1: 'floor_yard',
  bg_training_court_2: 'floor_street',
  bg_training_court_3: 'floor_school',
  bg_training_court_4: 'floor_centre',
  bg_training_court_5: 'floor_summit',
  special_season_court_home: 'special_season_floor_match',
  special_season_court_away: 'special_season_floor_match',
};

// This code arrives while the player is still on Home: the floor is there when he comes.
void preloadPictures([
  ...Object.values(FLOORS),
  'floor_match',
  'card_trays',
  'reward_rays',
  'court_spot',
  'court_spot_own',
]);

const LIGHTS = { orange: 'rgb(255, 120, 20)', green: 'rgb(60, 220, 50)', blue: 'rgb(20, 140, 255)' } as const;
type Light = keyof typeof LIGHTS;
/** What the floor is like where that light does not reach. */
const SHADES = {
  orange: 'rgba(120, 30, 0, 0.5)',
  green: 'rgba(0, 84, 30, 0.5)',
  blue: 'rgba(0, 40, 150, 0.5)',
} as const;
const HUES = Object.keys(LIGHTS) as Light[];

const REWARD_LIGHTS: Partial<Record<string, Light>> = { energy: 'green', shield: 'blue', possession: 'blue' };

/** The colour that the current reward casts on the floor. */
const useLight = ({ table }: FlipCycle) =>
  useAppSelector((state): Light | undefined => {
    const { flipAnimationStep, outcomeInfo } = table.read(state);
    if (flipAnimationStep !== 2 || !outcomeInfo) return undefined;
    if (outcomeInfo.outcome === OUTCOME_TYPES.OUTCOME_3X_CLOVER) return 'green';
    return REWARD_LIGHTS[outcomeInfo.rewards[0]?.type ?? ''] ?? 'orange';
  });

interface CourtFloorProps {
  cycle: FlipCycle;
  courtPicture: PictureName;
}

/** Continues the floor below the court's picture, towards the player. */
export function CourtFloor({ cycle, courtPicture }: CourtFloorProps) {
  const lit = useLight(cycle);
  const isOver = useAppSelector(cycle.table.isDisabled);
  const [isLaid, setIsLaid] = useState(false);
  const isTurned = courtPicture === 'court_away' || courtPicture === 'special_season_court_away';
  return (
    <Animated.View style={[fixed.floor, APPEARING, { opacity: isLaid ? 1 : 0 }]}>
      <Picture
        name={FLOORS[courtPicture] ?? 'floor_match'}
        resizeMode="stretch"
        onLoadEnd={() => setIsLaid(true)}
        style={[fixed.ground, isTurned && fixed.turned]}
      />
      {HUES.map((hue) => (
        <Animated.View key={hue} style={[light, { backgroundColor: SHADES[hue], opacity: hue === lit ? 1 : 0 }]}>
          <Picture name="reward_rays" resizeMode="stretch" style={[fixed.rays, { tintColor: LIGHTS[hue] }]} />
        </Animated.View>
      ))}
      {isOver && <View style={fixed.dark} />}
    </Animated.View>
  );
}

const APPEARING = { transitionProperty: 'opacity', transitionDuration: 200 } as const;

const fixed = StyleSheet.create({
  floor: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  turned: { transform: [{ scaleX: -1 }] },
  // From behind the cards.
  rays: { position: 'absolute', top: '-50%', left: '-40%', width: '180%', height: '190%' },
  dark: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(10, 11, 18, 0.6)' },
});

const light = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  overflow: 'hidden',
  transitionProperty: 'opacity',
  transitionDuration: 200,
  // Without it a browser repaints everything on the floor at the start and end of each transition.
  willChange: 'opacity',
} as const;
