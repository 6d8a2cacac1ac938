import { type StyleProp, type TextStyle, View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { Translation } from '../../ui';
import { CopyButton } from './CopyButton';

/** What the player names to the support, ready to be copied. */
export function UserId({ textStyle }: { textStyle: StyleProp<TextStyle> }) {
  const styles = useStyles();
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  return (
    <View style={styles.line}>
      <Translation textStyles={textStyle} values={{ userId }}>
        User ID: #userId#
      </Translation>
      <CopyButton />
    </View>
  );
}

const useStyles = createStyles(() => ({ line: { flexDirection: 'row', alignItems: 'center' } }));
