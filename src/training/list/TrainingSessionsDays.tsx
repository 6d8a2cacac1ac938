import { View } from 'react-native';
import { createStyles } from '../../core';
import { MatchdayContainer } from '../../frame';
import type { CompetitionTraining } from '../../protocol';
import { FormattedDate, Translation } from '../../ui';

interface TrainingSessionsDaysProps {
  trainings: readonly CompetitionTraining[];
  sessionNumber: number;
  onPress: (sessionNumber: number) => void;
}

/** One tab for each session, with the day of its first training. */
export function TrainingSessionsDays({ trainings, sessionNumber, onPress }: TrainingSessionsDaysProps) {
  const styles = useStyles();
  const days = trainings.filter(({ number }, index) => trainings.findIndex((one) => one.number === number) === index);
  return (
    <View accessibilityRole="tablist" style={styles.strip}>
      {days.map(({ number, date }) => {
        const isSelected = number === sessionNumber;
        const colour = !isSelected && styles.other;
        return (
          <MatchdayContainer key={number} isSelected={isSelected} onPress={() => onPress(number)}>
            <Translation textStyles={[styles.session, colour]} values={{ number }}>
              Session #number#
            </Translation>
            <FormattedDate date={date} textStyles={colour} />
          </MatchdayContainer>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  strip: { flexDirection: 'row', height: vspt(20) },
  session: { ...text.p8small, textTransform: 'uppercase' },
  other: { color: '#6b6c79' },
}));
