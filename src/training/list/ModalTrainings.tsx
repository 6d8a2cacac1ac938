import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { CompetitionHeaderContainer, CompetitionInfoButton, ContentWithRules } from '../../frame';
import type { CompetitionTraining } from '../../protocol';
import { hardTextShadow, ImageIcon, Translation } from '../../ui';
import { TrainingsInfo } from './TrainingsInfo';
import { TrainingSession } from './TrainingSession';
import { TrainingSessionsDays } from './TrainingSessionsDays';

interface ModalTrainingsProps {
  trainings: readonly CompetitionTraining[];
  showsRules: boolean;
  onShowRules: () => void;
}

function TrainingsHeader({ showsRules, onShowRules }: Omit<ModalTrainingsProps, 'trainings'>) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <CompetitionHeaderContainer bgUri="bg_trainings_header">
      <View style={styles.title}>
        <ImageIcon type="TRAINING" height={vspt(34)} />
        <Translation textStyles={styles.name}>Training</Translation>
      </View>
      {!showsRules && <CompetitionInfoButton onPress={onShowRules} />}
    </CompetitionHeaderContainer>
  );
}

/** The season's trainings, day by day. */
export function ModalTrainings({ trainings, ...rules }: ModalTrainingsProps) {
  const next = (trainings.find(({ finished }) => !finished) ?? trainings[0])?.number ?? 0;
  const [chosen, choose] = useState(next);
  // A session in which he has not trained is no longer listed after its end.
  const sessionNumber = trainings.some(({ number }) => number === chosen) ? chosen : next;

  return (
    <>
      <TrainingsHeader {...rules} />
      <ContentWithRules showsRules={rules.showsRules} rules={<TrainingsInfo />}>
        <TrainingSessionsDays trainings={trainings} sessionNumber={sessionNumber} onPress={choose} />
        <TrainingSession trainings={trainings} sessionNumber={sessionNumber} />
      </ContentWithRules>
    </>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: hspt(70) },
  name: { ...text.h6small, ...hardTextShadow, marginLeft: hspt(10), textTransform: 'uppercase' },
}));
