import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { createStyles, useScale, useTimeout } from '../../core';
import { MatchdayContainer } from '../../frame';
import type { Round } from '../../protocol';
import { FormattedDate, Translation } from '../../ui';
import { dayOfRound } from '../dayOfRound';

/** Shares of the screen's width: a cell, and the middle of the strip, which is 96 percent wide. */
const CELL = 0.22;
const MIDDLE = 0.48;

const UNTIL_DRAWN = 50;

interface SeasonMatchdaysProps {
  matchdays: readonly Round[];
  selected: number;
  onSelect: (number: number) => void;
}

/** All matchdays of the season, scrolled to the selected one. */
export function SeasonMatchdays({ matchdays, selected, onSelect }: SeasonMatchdaysProps) {
  const styles = useStyles();
  const { viewportWidth } = useScale();
  const strip = useRef<ScrollView>(null);
  const index = matchdays.findIndex(({ number }) => number === selected);

  const x = ((index + 0.5) * CELL - MIDDLE) * viewportWidth;
  useTimeout(() => strip.current?.scrollTo({ x: Math.max(0, x) }), UNTIL_DRAWN, x);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.strip}
    >
      {matchdays.map((matchday) => {
        const { number } = matchday;
        const isSelected = number === selected;
        const colour = !isSelected && styles.other;
        return (
          <MatchdayContainer key={number} isScrollable isSelected={isSelected} onPress={() => onSelect(number)}>
            <Translation textStyles={[styles.day, colour]} values={{ matchday: number }}>
              Day #matchday#
            </Translation>
            <FormattedDate date={dayOfRound(matchday)} textStyles={colour} />
          </MatchdayContainer>
        );
      })}
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  strip: { width: '100%', height: vspt(20), flexGrow: 0 },
  day: { ...text.p8small, textTransform: 'uppercase' },
  other: { color: '#6b6c79' },
}));
