import { type StyleProp, type TextStyle, View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { Translation } from '../../ui';
import { CopyButton } from './CopyButton';

/** The player's id for the support, with a button to copy it. */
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
