import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, IMAGES, useAppSelector } from '../../core';
import { hardTextShadow } from '../../frame';
import { Picture, Translation } from '../../ui';
import { useSpecialSeasonShootingImages } from './useSpecialSeasonShootingImages';

const GROWING = {
  animationName: { from: { transform: [{ scale: 0.1 }] }, '75%': { transform: [{ scale: 1.08 }] } },
  animationDuration: 200,
  animationTimingFunction: 'ease-out',
} as const;

/** "+15 POSSESSION!" or "BLOCKED!" */
export function ShootingOutcome() {
  const styles = useStyles();
  const outcome = useAppSelector(({ shootingScreen }) => shootingScreen.shootingOutcome);
  const isFinished = useAppSelector(({ shootingScreen }) => shootingScreen.isAnimationFinished);
  const blocked = useSpecialSeasonShootingImages(IMAGES.SHOOTING_BLOCKED_OUTCOME);
  if (!isFinished || !outcome) return null;
  const { scored, addedPossession } = outcome;
  return (
    <Animated.View style={[styles.banner, GROWING]}>
      <Picture name={IMAGES.SHOOTING_OUTCOME_SHADOW} style={styles.shadow} />
      {scored ? (
        <View style={styles.scored}>
          <Text style={styles.amount}>{`+${addedPossession}`}</Text>
          <Picture name={IMAGES.SHOOTING_SCORED_OUTCOME} style={styles.basket} />
        </View>
      ) : (
        <Picture name={blocked} style={styles.shield} />
      )}
      <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        {scored ? 'POSSESSION!' : 'BLOCKED!'}
      </Translation>
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  banner: {
    position: 'absolute',
    bottom: vspt(124),
    width: '100%',
    alignItems: 'center',
  },
  scored: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The light around the basket reaches far out.
  basket: { height: vspt(119), marginLeft: -vspt(30), marginRight: -vspt(20) },
  shield: { height: vspt(136) },
  amount: { ...text.h1, ...hardTextShadow, fontSize: 1.5 * text.h1.fontSize },
  text: { ...text.h2, ...hardTextShadow },
  shadow: { position: 'absolute', bottom: 0, width: '70%' },
}));
