import { View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, useAppSelector } from '../../core';
import {
  CountdownTimer,
  hairline,
  HourglassIcon,
  LinearGradient,
  LIST_HEADER_HEIGHT,
  SteelBevel,
  SteelLight,
  Translation,
} from '../../ui';
import { TOP_COURT } from '../places';
import { useClosingCourt } from './useClosing';

const RED = { colors: ['rgb(226, 48, 36)', 'rgb(115, 30, 25)'] } as const;

/** One court of the ranking. */
export function TrainingRankingListHeader({ court }: { court: number }) {
  const styles = useStyles();
  const closingCourt = useClosingCourt();
  const roundEndsIn = useAppSelector(({ trainingScreen }) => trainingScreen.training.roundEndsIn ?? 0);
  const updatedAt = useAppSelector(({ trainingScreen }) => trainingScreen.training.updatedAt);
  const isClosing = court === closingCourt;
  const isClosed = court < closingCourt;
  const hasDanger = isClosing && court < TOP_COURT;
  return (
    <LinearGradient {...(hasDanger ? RED : COMMON_GRADIENT_COLORS)} style={styles.header}>
      {hasDanger ? <SteelBevel /> : <SteelLight />}
      <Translation textStyles={[styles.court, isClosed && styles.closed]} values={{ number: court }}>
        Court #number#
      </Translation>
      {isClosed && <Translation textStyles={[styles.text, styles.closed, styles.mark]}>Closed</Translation>}
      {isClosing && roundEndsIn > 0 && (
        <View style={styles.countdown}>
          <Translation textStyles={styles.text}>Closes in</Translation>
          <HourglassIcon propStyles={styles.hourglass} />
          <CountdownTimer endsIn={roundEndsIn} updatedAt={updatedAt} textStyle={styles.text} />
        </View>
      )}
    </LinearGradient>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: vspt(LIST_HEADER_HEIGHT),
    paddingHorizontal: hspt(10),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
  },
  court: text.p8,
  text: text.p8,
  closed: { color: 'rgba(255, 255, 255, 0.5)' },
  mark: { textTransform: 'uppercase' },
  countdown: { flexDirection: 'row', alignItems: 'center' },
  hourglass: { height: vspt(5), marginLeft: hspt(6), marginRight: hspt(3) },
}));
