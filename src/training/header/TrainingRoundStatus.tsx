import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import type { RootState } from '../../store';
import { CountdownTimer, hairline, HourglassIcon, LoadingContainer, Translation, useSecondsLeft } from '../../ui';
import { TOP_COURT } from '../places';

interface TrainingHeaderCourtStatusLayoutProps {
  isNextClosing?: boolean;
  children: ReactNode;
}

/** The plate that hangs below the court's badge. */
function TrainingHeaderCourtStatusLayout({ isNextClosing = false, children }: TrainingHeaderCourtStatusLayoutProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, isNextClosing && styles.danger]}>
      <View style={styles.line}>{children}</View>
    </View>
  );
}

function TrainingRoundStatusLive() {
  const styles = useStyles();
  const { vspt } = useScale();
  const {
    round = 1,
    roundEndsIn = 0,
    updatedAt,
    finished,
  } = useAppSelector(({ trainingScreen }) => trainingScreen.training);
  const courtNumber = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const isRunning = useSecondsLeft(roundEndsIn, updatedAt) > 0;
  return (
    <TrainingHeaderCourtStatusLayout isNextClosing={round === courtNumber && courtNumber < TOP_COURT}>
      {finished || isRunning ? (
        <>
          <Translation textStyles={styles.live} values={{ number: round }}>
            Court #number# closes in
          </Translation>
          <HourglassIcon propStyles={styles.hourglass} />
          <CountdownTimer format="mm:ss" endsIn={roundEndsIn} updatedAt={updatedAt} textStyle={styles.live} />
        </>
      ) : (
        <LoadingContainer height={vspt(7)} />
      )}
    </TrainingHeaderCourtStatusLayout>
  );
}

const statusOf = ({ trainingScreen: { isTrainingNotStarted, training, userStatus } }: RootState) => {
  if (isTrainingNotStarted || training.id === undefined) return 'waiting';
  const { round, roundEndsIn } = training;
  const { courtNumber } = userStatus;
  return round > courtNumber || (round === courtNumber && roundEndsIn === 0) ? 'closed' : 'live';
};

/** Whether the player's court is open, and which one closes next. */
export function TrainingRoundStatus() {
  const styles = useStyles();
  const status = useAppSelector(statusOf);
  const courtNumber = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  if (status === 'live') return <TrainingRoundStatusLive />;
  return (
    <TrainingHeaderCourtStatusLayout>
      <Translation textStyles={styles.quiet} values={{ number: courtNumber }}>
        {status === 'closed' ? 'Closed' : 'Court #number#'}
      </Translation>
    </TrainingHeaderCourtStatusLayout>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  box: {
    position: 'absolute',
    top: vspt(13),
    width: '47%',
    height: vspt(16),
    justifyContent: 'flex-end',
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(3),
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  danger: { backgroundColor: 'rgba(255, 0, 0, 0.8)' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: vspt(8) },
  quiet: { ...text.p8small, color: 'rgb(107, 108, 121)', textTransform: 'uppercase' },
  live: text.h8small,
  hourglass: { height: vspt(4), marginLeft: vspt(3), marginRight: vspt(1) },
}));
