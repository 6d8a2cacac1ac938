import { View } from 'react-native';
import { createStyles, fonts, TransferWindowStatuses, useAppSelector } from '../../core';
import { CountdownTimer, Translation, useSecondsLeft } from '../../ui';

const DAY = 86400;

/** Whether transfers are allowed now, and how long that lasts. */
export function TransferWindowBar() {
  const styles = useStyles();
  const { status, startsIn, endsIn, updatedAt } = useAppSelector(({ userAccount }) => userAccount.transferWindow);
  const isOpen = status === TransferWindowStatuses.OPEN;
  const duration = isOpen ? endsIn : startsIn;
  const days = Math.floor(useSecondsLeft(duration, updatedAt) / DAY);
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <Translation textStyles={styles.text}>Transfer window is:</Translation>
        <Translation textStyles={[styles.text, isOpen ? styles.open : styles.closed]}>
          {isOpen ? 'OPEN' : 'CLOSED'}
        </Translation>
      </View>
      <View style={styles.side}>
        <Translation textStyles={styles.text}>{isOpen ? 'Closes in:' : 'Opens in:'}</Translation>
        {days < 1 ? (
          <CountdownTimer endsIn={duration} updatedAt={updatedAt} textStyle={styles.text} />
        ) : (
          <Translation textStyles={styles.text} values={{ days }}>
            {days === 1 ? '1 day' : '#days# days'}
          </Translation>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  bar: {
    width: '100%',
    height: vspt(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: hspt(10),
    borderRadius: vspt(2),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  side: { flexDirection: 'row', gap: hspt(5) },
  text: text.h8,
  open: { fontFamily: fonts.mainFFB, color: 'rgb(93, 252, 29)' },
  closed: { fontFamily: fonts.mainFFB, color: 'rgb(255, 0, 0)' },
}));
