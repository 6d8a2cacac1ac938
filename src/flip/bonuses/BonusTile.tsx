import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createStyles, fonts, translate, useScale } from '../../core';
import { FitText, hairline, type IconName, ImageIcon, Passing, Picture, Tooltip, Touchable } from '../../ui';
import { OutcomeContainer } from '../OutcomeLayout';

const LOOKS = {
  possession: { name: 'Possession', border: 'blue', glow: 'glow_possession_bonus' },
  skill: { name: 'Skill', border: 'orange', glow: 'glow_skill_bonus' },
} as const;

interface BonusPart {
  /** Percent. */
  bonus?: number;
  title: string;
  icon: IconName;
  /** Vertical design units. */
  height: number;
}

/** The parts of the bonus, shown for as long as it takes to read them. */
function BonusTooltip({ parts, onTimeout }: { parts: readonly BonusPart[]; onTimeout: () => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <Passing fadesIn style={styles.tooltipPlace} onAnimationEnd={onTimeout}>
      <Tooltip arrow="bottom" arrowStyles={styles.arrow}>
        {parts.map(({ bonus, title, icon, height }) => (
          <View key={icon} style={styles.row}>
            <View style={styles.icon}>
              <ImageIcon type={icon} height={vspt(height)} />
            </View>
            <FitText style={styles.title}>
              {translate(title)} <Text style={styles.bonus}>{`+${bonus}%`}</Text>
            </FitText>
          </View>
        ))}
      </Tooltip>
    </Passing>
  );
}

interface BonusTileProps {
  kind: keyof typeof LOOKS;
  parts: readonly BonusPart[];
  /** The bonus applies to the current outcome. */
  isActive: boolean;
  children: ReactNode;
}

/** The bonus on one kind of reward; a press explains it. Empty without a bonus. */
export function BonusTile({ kind, parts, isActive, children }: BonusTileProps) {
  const styles = useStyles();
  const [isExplained, setIsExplained] = useState(false);
  const { name, border, glow } = LOOKS[kind];
  const raising = parts.filter(({ bonus = 0 }) => bonus > 0);
  const sum = `+${raising.reduce((total, { bonus = 0 }) => total + bonus, 0)}%`;
  if (!raising.length) return null;
  return (
    <View style={styles.tile}>
      <Touchable label={name} aria-valuetext={sum} onPress={() => setIsExplained(true)} style={styles.press}>
        <OutcomeContainer propStyles={styles.frame} bottomBorderColor={isActive ? border : 'grey'}>
          {isActive && <Picture name={glow} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
          <View style={styles.content}>
            {children}
            <Text style={styles.sum}>{sum}</Text>
          </View>
        </OutcomeContainer>
      </Touchable>
      {isExplained && <BonusTooltip parts={raising} onTimeout={() => setIsExplained(false)} />}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  tile: { width: '50%', paddingLeft: hspt(6) },
  press: { width: '100%' },
  frame: { width: '100%' },
  content: { alignItems: 'center', justifyContent: 'center' },
  sum: {
    ...text.h8,
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: -2 * hairline, height: 2 * hairline },
    textShadowRadius: hairline,
  },
  // Extends to the left, where there is room.
  tooltipPlace: {
    position: 'absolute',
    zIndex: 100,
    bottom: vspt(25),
    left: -hspt(150),
    width: hspt(200),
    alignItems: 'flex-end',
  },
  arrow: { right: hspt(14) },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: vspt(13), alignItems: 'center', marginRight: hspt(4) },
  title: { ...text.p8, color: 'black' },
  bonus: { fontFamily: fonts.mainFFB },
}));
