import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { type PictureName, useAppSelector } from '../../core';
import { LinearGradient, Picture } from '../../ui';
import type { FlipCycle } from '../cycle/FlipCycle';
import { OUTCOME_TYPES } from '../outcomes';

interface Ground {
  /** The picture with the floor's shade and light. */
  surface: PictureName;
  /** From left to right. */
  colors: readonly [string, string, ...string[]];
}

const ground = (surface: PictureName, color: string): Ground => ({ surface, colors: [color, color] });
const HOME = 'rgb(0, 104, 190)';
const AWAY = 'rgb(168, 12, 14)';
const between = (left: string, boards: string, right: string): Ground => ({
  surface: 'floor_boards',
  colors: [left, boards, boards, right],
});

/** The floor below each court's picture. */
const GROUNDS: Partial<Record<PictureName, Ground>> = {
  bg_training_court_1: ground('floor_concrete', 'rgb(184, 148, 112)'),
  bg_training_court_2: ground('floor_asphalt', 'rgb(40, 150, 152)'),
  bg_training_court_3: ground('floor_boards', 'rgb(184, 120, 62)'),
  bg_training_court_4: ground('floor_boards', 'rgb(150, 168, 190)'),
  bg_training_court_5: ground('floor_boards', 'rgb(206, 136, 66)'),
  court_home: between(HOME, 'rgb(186, 124, 68)', AWAY),
  court_away: between(AWAY, 'rgb(186, 124, 68)', HOME),
  special_season_court_home: between(HOME, 'rgb(150, 104, 58)', AWAY),
  special_season_court_away: between(AWAY, 'rgb(150, 104, 58)', HOME),
};

const LIGHTS = { orange: 'rgb(255, 120, 20)', green: 'rgb(60, 220, 50)', blue: 'rgb(20, 140, 255)' } as const;
type Light = keyof typeof LIGHTS;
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
  /** The court's picture. */
  court: PictureName;
}

/** Continues the floor below the court's picture, towards the player. */
export function CourtFloor({ cycle, court }: CourtFloorProps) {
  const lit = useLight(cycle);
  const isOver = useAppSelector(cycle.table.isDisabled);
  const [isLaid, setIsLaid] = useState(false);
  const { surface, colors } = GROUNDS[court] ?? ground('floor_boards', 'rgb(186, 124, 68)');
  return (
    // Without its surface the paint is too bright.
    <Animated.View style={[fixed.floor, APPEARING, { opacity: isLaid ? 1 : 0 }]}>
      <LinearGradient colors={colors} start={LEFT} end={RIGHT} style={[fixed.ground, isOver && fixed.dark]} />
      {HUES.map((hue) => (
        <Animated.View key={hue} style={[light, { backgroundColor: LIGHTS[hue], opacity: hue === lit ? 0.36 : 0 }]} />
      ))}
      <Picture name={surface} resizeMode="stretch" onLoadEnd={() => setIsLaid(true)} style={fixed.surface} />
    </Animated.View>
  );
}

const APPEARING = { transitionProperty: 'opacity', transitionDuration: 200 } as const;

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const fixed = StyleSheet.create({
  floor: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  ground: { ...StyleSheet.absoluteFill, opacity: 0.38 },
  dark: { opacity: 0.16 },
  surface: { position: 'absolute', width: '100%', height: '100%' },
});

const light = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  transitionProperty: 'opacity',
  transitionDuration: 200,
  // Without it a browser repaints everything on the floor at the start and end of each transition.
  willChange: 'opacity',
} as const;
