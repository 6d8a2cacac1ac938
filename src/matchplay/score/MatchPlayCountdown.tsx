import { Text, View } from 'react-native';
import { createStyles, secondsLeft, useAppSelector, useScale } from '../../core';
import { FlickerAnimationContainer } from '../../flip';
import { useDidMatchStart } from '../../match';
import { useKeepAwake } from '../../platform/useKeepAwake';
import { ClockIcon, countdownText, LoadingContainer, Translation } from '../../ui';
import { storyOf, usePlay } from '../usePlay';

const LAST_MINUTE = 60;
const LAST_SECONDS = 30;

/** The play's number and remaining time; at 0 it waits for the server's result. */
export function MatchPlayCountdown() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { id, number = 0, finished, endsIn = 0 } = usePlay();
  const didMatchStart = useDidMatchStart();
  const isShowingThrows = useAppSelector((state) => storyOf(state)?.playId === id);
  const left = useAppSelector(({ matchPlayScreen, time }) => secondsLeft(endsIn, matchPlayScreen.updatedAt, time.now));
  useKeepAwake();

  const isRunning = didMatchStart && !finished && !isShowingThrows;
  if (isRunning && left < 0) return <LoadingContainer height={vspt(6)} />;
  return (
    <View style={styles.row}>
      <Translation textStyles={styles.number} values={{ number }}>
        MATCHPLAY #number#
      </Translation>
      {isRunning && (
        <FlickerAnimationContainer isActive={left < LAST_MINUTE}>
          <View style={styles.row}>
            <ClockIcon propStyles={styles.clock} />
            <Text style={[styles.time, left < LAST_SECONDS && styles.late]}>{countdownText(left, 'mm:ss')}</Text>
          </View>
        </FlickerAnimationContainer>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  number: { ...text.h8small, letterSpacing: -0.5 },
  clock: { height: vspt(4.5), marginLeft: hspt(5), marginRight: hspt(2) },
  time: text.h8small,
  late: { color: 'rgb(255, 70, 60)' },
}));
