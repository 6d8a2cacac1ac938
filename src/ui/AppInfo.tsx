import { Text, View } from 'react-native';
import { createStyles, DEV_MODE, ENV_NAME } from '../core';
import { appVersion, buildNumber } from '../platform/device';
import { Translation } from './Translation';

/** The version line at the foot of a page. */
export function AppInfo() {
  const styles = useStyles();
  const environment = DEV_MODE ? ` - ${ENV_NAME}` : '';
  return (
    <View style={styles.line}>
      <Translation textStyles={styles.text}>Version:</Translation>
      <Text style={styles.text}>{` ${appVersion} (${buildNumber})${environment}`}</Text>
    </View>
  );
}

const useStyles = createStyles(({ vspt, text, notchBottom }) => ({
  line: {
    position: 'absolute',
    right: 0,
    bottom: vspt(5) + notchBottom,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: text.p8small,
}));
