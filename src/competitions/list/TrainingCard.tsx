import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import type { CompetitionTraining } from '../../protocol';
import { DayLabel, ImageIcon } from '../../ui';
import { CardBackground, CardStatus, CardTexts, CompetitionName, StartLine } from './cardParts';

function TrainingStatus({ training, isDisabled }: { training: CompetitionTraining; isDisabled: boolean }) {
  const styles = useStyles();
  const { status, startAt, date } = training;
  if (status === 'not-qualified') return <CardStatus isDisabled={isDisabled}>Not qualified</CardStatus>;
  if (status === 'eligible') return <StartLine date={date} isDisabled={isDisabled} />;
  return <DayLabel date={startAt.datetime} textStyles={styles.day} />;
}

interface TrainingCardProps {
  trainings: readonly CompetitionTraining[];
  onPress: () => void;
}

export function TrainingCard({ trainings, onPress }: TrainingCardProps) {
  const styles = useStyles();
  const { hspt } = useScale();
  const next = trainings.find(({ finished }) => !finished);
  const isDisabled = next?.status === 'not-qualified';
  return (
    <CardBackground
      bgUri={isDisabled ? 'bg_competition_training_disabled' : 'bg_competition_training'}
      isDisabled={isDisabled}
      onPress={onPress}
    >
      <View style={[styles.emblem, isDisabled && styles.dim]}>
        <ImageIcon type="TRAINING" height={hspt(110)} />
      </View>
      <CardTexts>
        <CompetitionName name="Training" isDisabled={isDisabled} />
        {next && <TrainingStatus training={next} isDisabled={isDisabled} />}
      </CardTexts>
    </CardBackground>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  emblem: { width: hspt(180), alignItems: 'center' },
  dim: { opacity: 0.5 },
  day: { ...text.p7small, textTransform: 'capitalize' },
}));
