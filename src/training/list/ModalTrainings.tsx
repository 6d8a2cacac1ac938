import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { createStyles, IMAGES, useAppDispatch, useAppSelector, useScale } from '../../core';
import {
  CommonLargeContentContainer,
  CompetitionHeaderContainer,
  CompetitionInfoButton,
  hardTextShadow,
} from '../../frame';
import type { CompetitionTraining } from '../../protocol';
import { ImageIcon, Translation } from '../../ui';
import { resetModalTrainingsReducer, toggleModalTrainingsInfo } from '../trainingsModal.slice';
import { TrainingsInfo } from './TrainingsInfo';
import { TrainingSession } from './TrainingSession';
import { TrainingSessionsDays } from './TrainingSessionsDays';

function TrainingsHeader() {
  const styles = useStyles();
  const { vspt } = useScale();
  const dispatch = useAppDispatch();
  const showsRules = useAppSelector(({ trainingsModal }) => trainingsModal.trainingsInfo);
  return (
    <CompetitionHeaderContainer bgUri={IMAGES.TRAININGS_HEADER_BG}>
      <View style={styles.title}>
        <ImageIcon type="TRAINING" height={vspt(34)} />
        <Translation textStyles={styles.name}>Training</Translation>
      </View>
      {!showsRules && <CompetitionInfoButton onPress={() => dispatch(toggleModalTrainingsInfo(true))} />}
    </CompetitionHeaderContainer>
  );
}

/** The season's trainings, day by day. */
export function ModalTrainings({ trainings }: { trainings: readonly CompetitionTraining[] }) {
  const dispatch = useAppDispatch();
  const next = trainings.find(({ finished }) => !finished) ?? trainings[0];
  const [sessionNumber, setSessionNumber] = useState(next?.number ?? 0);

  useEffect(
    () => () => {
      dispatch(resetModalTrainingsReducer());
    },
    [dispatch],
  );

  return (
    <>
      <TrainingsHeader />
      <CommonLargeContentContainer>
        <TrainingSessionsDays trainings={trainings} sessionNumber={sessionNumber} onPress={setSessionNumber} />
        <TrainingSession trainings={trainings} sessionNumber={sessionNumber} />
      </CommonLargeContentContainer>
      <TrainingsInfo />
    </>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: hspt(70) },
  name: { ...text.h6small, ...hardTextShadow, marginLeft: hspt(10), textTransform: 'uppercase' },
}));
