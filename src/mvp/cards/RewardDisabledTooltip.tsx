/*
 * Shows a passing message above a card after a press that could not go through. The card mounts it
 * while an obstacle is set; when the animation of `Passing` ends, `onTimeout` clears that obstacle
 * and the tooltip unmounts. Once laid out, it hands its box to the function from `LadderReveal`.
 */
import { use, useRef } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { Passing, Tooltip, Translation } from '../../ui';
import { LadderReveal } from '../ladder/LadderReveal';
import { MVP_REWARD_CARD_HEIGHT } from '../ladder/sizes';
import type { Obstacle } from './useTierCard';

/**
 * Keyed by `Obstacle`, so a new obstacle without a text does not compile.
 */
const TEXTS: Record<Obstacle, string> = {
  noMatch: 'There are no active matches at the moment',
  oneBooster: 'You can only use 1 Booster at a time',
  noCompetition: 'There are no active competitions at the moment',
};

/** Explains above a card why its reward cannot be collected yet. */
export function RewardDisabledTooltip({ type, onTimeout }: { type: Obstacle; onTimeout: () => void }) {
  const styles = useStyles();
  const reveal = use(LadderReveal);
  const box = useRef<View>(null);
  return (
    <Passing fadesIn onAnimationEnd={onTimeout} style={styles.place}>
      <View ref={box} onLayout={() => reveal(box.current)}>
        <Tooltip arrow="bottom" arrowStyles={styles.arrow}>
          <Translation textStyles={styles.text} numberOfLines={3}>
            {TEXTS[type]}
          </Translation>
        </Tooltip>
      </View>
    </Passing>
  );
}

/**
 * The bottom edge is fixed 3 units above the card's height, so a longer text grows upwards and
 * does not cover the card.
 */
const useStyles = createStyles(({ vspt, hspt, text }) => ({
  place: {
    position: 'absolute',
    right: -hspt(17),
    bottom: vspt(MVP_REWARD_CARD_HEIGHT + 3),
    width: hspt(190),
    zIndex: 1000,
  },
  arrow: { alignSelf: 'center' },
  text: { ...text.p8, color: 'black' },
}));
