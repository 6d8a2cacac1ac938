import { View } from 'react-native';
import { createStyles, requestAccount, useAppSelector, useScale } from '../../core';
import { CountdownTimer, HourglassIcon, Translation } from '../../ui';

function NextRewardCountdown({ collectIn }: { collectIn: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const updatedAt = useAppSelector(({ userAccount }) => userAccount.dailyRewards.updatedAt);
  return (
    <View style={styles.countdown}>
      <HourglassIcon propStyles={{ height: vspt(5) }} />
      <CountdownTimer endsIn={collectIn} updatedAt={updatedAt} textStyle={styles.text} onTimeExpired={requestAccount} />
    </View>
  );
}

/** The title of a day's card: its number, or the time until the next rewards. */
export function RewardDayNumber({ rewardDay }: { rewardDay: number }) {
  const styles = useStyles();
  const { day, collectIn } = useAppSelector(({ userAccount }) => userAccount.dailyRewards.calendar);
  return (
    <View style={styles.pill}>
      {rewardDay === day && collectIn > 0 ? (
        <NextRewardCountdown collectIn={collectIn} />
      ) : (
        <Translation values={{ number: rewardDay }} textStyles={styles.text}>
          DAY #number#
        </Translation>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  pill: {
    width: '92%',
    height: vspt(10),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: vspt(3),
    borderRadius: vspt(5),
    backgroundColor: 'rgba(21, 22, 28, 0.6)',
  },
  countdown: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: vspt(2) },
  text: { ...text.h8, textTransform: 'uppercase' },
}));
