import { View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { CountdownTimer, HourglassIcon } from '../../ui';

/** The time until the bonus gifts expire. */
export function GiftsExpireCountdown({ onTimeExpired }: { onTimeExpired?: () => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { expiresIn, updatedAt } = useAppSelector(({ shopModal }) => shopModal.purchaseGifts);
  return (
    <View style={styles.row}>
      <HourglassIcon propStyles={{ height: vspt(6) }} />
      <CountdownTimer endsIn={expiresIn} updatedAt={updatedAt} textStyle={styles.time} onTimeExpired={onTimeExpired} />
    </View>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(4) },
  time: { ...text.h8, fontVariant: ['tabular-nums'] },
}));
