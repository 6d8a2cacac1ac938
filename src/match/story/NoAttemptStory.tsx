import { View } from 'react-native';
import { createStyles } from '../../core';
import { Picture, Translation } from '../../ui';
import { usePlayerPicture } from '../plays/PlayRivals';

interface NoAttemptStoryProps {
  playNumber?: number;
  haveEqualPossession: boolean;
}

/** Explains why nobody shoots, between the two opponents, who still stare at each other. */
export function NoAttemptStory({ playNumber = 1, haveEqualPossession }: NoAttemptStoryProps) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <Picture name={usePlayerPicture('rival', playNumber, false)} style={[styles.rival, styles.home]} />
      <Picture name={usePlayerPicture('rival', playNumber, true)} style={[styles.rival, styles.away]} />
      <Translation textStyles={styles.text}>
        {haveEqualPossession ? 'Neither team can get an advantage and shoot!' : 'There is no one to shoot!'}
      </Translation>
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  band: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(41, 42, 48, 0.9)',
  },
  rival: { position: 'absolute', bottom: 0, height: '100%', aspectRatio: 1, opacity: 0.7 },
  home: { left: -vspt(7) },
  away: { right: -vspt(7), transform: [{ scaleX: -1 }] },
  text: { ...text.p8, textAlign: 'center' },
}));
