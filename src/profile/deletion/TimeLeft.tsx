import { type StyleProp, type TextStyle, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { CountdownTimer, HourglassIcon, Translation } from '../../ui';

const DAY = 86400;

/** The time until the account is deleted: in days, on the last day as a countdown. */
export function TimeLeft({ textStyle }: { textStyle: StyleProp<TextStyle> }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { endsIn, updatedAt } = useAppSelector(({ playerProfile }) => playerProfile.deleteProcess);
  const days = Math.trunc(endsIn / DAY);
  return (
    <View style={styles.row}>
      <HourglassIcon propStyles={{ height: vspt(8) }} />
      {days < 1 ? (
        <CountdownTimer endsIn={endsIn} updatedAt={updatedAt} textStyle={textStyle} />
      ) : (
        <Translation textStyles={textStyle} values={{ days }}>
          {days === 1 ? '1 day' : '#days# days'}
        </Translation>
      )}
    </View>
  );
}

const useStyles = createStyles(({ hspt }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(6) },
}));
