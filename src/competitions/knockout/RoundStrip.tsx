import { View } from 'react-native';
import { createStyles } from '../../core';
import { MatchdayContainer } from '../../frame';
import type { Round } from '../../protocol';
import { FormattedDate, Translation } from '../../ui';
import { dayOfRound } from '../dayOfRound';

interface RoundStripProps {
  /** In display order; a future round is undefined and leaves its place empty. */
  rounds: readonly (Round | undefined)[];
  /** The title may contain "#number#" for the round's number. */
  titleOf: (round: Round) => string;
  selected?: number;
  onSelect?: (number: number) => void;
}

/** The rounds of a competition; a press selects the one that is shown below. */
export function RoundStrip({ rounds, titleOf, selected, onSelect }: RoundStripProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.strip}>
      {rounds.map((round, index) => {
        if (!round) return <View key={index} style={styles.free} />;
        const colour = round.number !== selected && styles.other;
        return (
          <MatchdayContainer
            key={index}
            isSelected={round.number === selected}
            onPress={() => onSelect?.(round.number)}
          >
            <Translation
              textStyles={[styles.title, colour]}
              values={{ number: round.number }}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {titleOf(round)}
            </Translation>
            <FormattedDate date={dayOfRound(round)} textStyles={colour} />
          </MatchdayContainer>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  strip: { width: '100%', height: vspt(20), flexDirection: 'row' },
  free: { flex: 1 },
  title: { ...text.p8, textTransform: 'uppercase' },
  other: { color: '#6b6c79' },
}));
