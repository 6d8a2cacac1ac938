import { View } from 'react-native';
import { createStyles } from '../../core';
import { Translation } from '../../ui';

/** Explains why nobody shoots. */
export function NoAttemptStory({ haveEqualPossession }: { haveEqualPossession: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <Translation textStyles={styles.text}>
        {haveEqualPossession ? 'Neither team can get an advantage and shoot!' : 'There is no one to shoot!'}
      </Translation>
    </View>
  );
}

const useStyles = createStyles(({ text }) => ({
  band: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(41, 42, 48, 0.9)',
  },
  text: { ...text.p8, textAlign: 'center' },
}));
