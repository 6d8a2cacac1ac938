import { createStyles, useAppSelector } from '../../core';
import { TrainingHeaderCourtNumberContainer } from '../../flip';
import { MatchTime, Translation } from '../../ui';

/** The player's court, or when it will be open. */
export function TrainingCourtNumber() {
  const styles = useStyles();
  const courtNumber = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const startAt = useAppSelector(({ trainingScreen }) => trainingScreen.training.startAt?.datetime);
  const isNotStarted = useAppSelector(({ trainingScreen }) => trainingScreen.isTrainingNotStarted);
  return (
    <TrainingHeaderCourtNumberContainer>
      {isNotStarted && startAt ? (
        <MatchTime UTC={startAt} isSmall />
      ) : (
        <Translation textStyles={styles.court} values={{ number: courtNumber }}>
          Court #number#
        </Translation>
      )}
    </TrainingHeaderCourtNumberContainer>
  );
}

const useStyles = createStyles(({ text }) => ({ court: { ...text.p7small, textTransform: 'uppercase' } }));
