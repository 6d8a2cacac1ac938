import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale, useValentinesSeasonAsset } from '../../core';
import { ImageIcon, LinearGradient, PictureBackground, softTextShadow, Translation } from '../../ui';
import { TRAINING_TYPES } from '../../protocol';

/** The MVP points that an event gives, and how many the player has. */
export function TrainingsEventMvpPointsBanner() {
  const styles = useStyles();
  const { vspt } = useScale();
  const picture = useValentinesSeasonAsset('bg_trainings_event_ranking_banner');
  const isEvent = useAppSelector(({ trainingScreen }) => trainingScreen.training.type === TRAINING_TYPES.EVENT);
  const { total, rewarded } = useAppSelector(({ trainingScreen }) => trainingScreen.mvpPoints);
  if (!isEvent) return null;
  return (
    <PictureBackground name={picture} style={styles.banner}>
      <View style={styles.title}>
        <ImageIcon type="MVPPOINTS" height={vspt(8)} propStyles={styles.icon} />
        <Translation textStyles={styles.text}>POINTS AVAILABLE</Translation>
      </View>
      <View style={styles.track}>
        <LinearGradient
          colors={['rgb(255,218,61)', 'rgb(196,108,15)']}
          style={[styles.done, { width: `${total > 0 ? Math.min(100, (100 * rewarded) / total) : 0}%` }]}
        />
        <Text style={styles.points}>{`${rewarded}/${total}`}</Text>
      </View>
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  banner: {
    width: '91.5%',
    aspectRatio: 5.987878787878788,
    marginTop: vspt(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: hspt(5) },
  text: text.h7small,
  track: {
    width: '60%',
    height: vspt(8),
    marginTop: vspt(2),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: vspt(4),
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  done: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  points: { ...text.h8small, ...softTextShadow },
}));
