import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { ImageIcon, Translation } from '../../ui';

export function TrainingsEventInfo() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <>
      <View style={styles.row}>
        <ImageIcon isSilent type="LEVEL" height={vspt(9)} propStyles={styles.level} />
        <Translation textStyles={styles.text}>Join multiple Training Sessions</Translation>
      </View>
      <View style={styles.row}>
        <Translation textStyles={styles.text} icons={[{ type: 'TRAINING_2X', propStyles: styles.icon }]}>
          Train faster with #icon#
        </Translation>
      </View>
      <View style={styles.row}>
        <Translation textStyles={styles.text} icons={[{ type: 'MVPPOINTS', propStyles: styles.icon }]}>
          {'Collect up to <b>60</b> #icon# MVP points'}
        </Translation>
      </View>
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: vspt(10) },
  text: { ...text.p8, letterSpacing: -0.5 },
  level: { marginRight: hspt(5) },
  icon: { height: vspt(8), marginHorizontal: hspt(3) },
}));
