import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, type ShootingOutcome as Outcome, useAppSelector, useScale, useTranslation } from '../../core';
import { spokenReward } from '../../frame';
import { GreatTitle, Picture, SpokenText } from '../../ui';
import { useSpecialSeasonShootingImages } from './useSpecialSeasonShootingImages';

const GROWING = {
  animationName: { from: { transform: [{ scale: 0.1 }] }, '75%': { transform: [{ scale: 1.08 }] } },
  animationDuration: 200,
  animationTimingFunction: 'ease-out',
} as const;

/** The outcome, but only once the throw's animation has ended. */
const useToldOutcome = () =>
  useAppSelector(({ shootingScreen }) => (shootingScreen.isAnimationFinished ? shootingScreen.shootingOutcome : null));

/** The light behind an opponent who has blocked the shot. */
export function BlockedLight() {
  const styles = useStyles();
  const outcome = useToldOutcome();
  const light = useSpecialSeasonShootingImages('shooting_blocked_outcome');
  return (
    outcome?.scored === false && (
      <Animated.View style={[styles.behindChest, GROWING]} aria-hidden>
        <Picture name={light} style={styles.light} />
      </Animated.View>
    )
  );
}

function Banner({ scored, addedPossession, text }: Pick<Outcome, 'scored' | 'addedPossession'> & { text: string }) {
  const styles = useStyles();
  const { h1, h2 } = useScale().text;
  return (
    <Animated.View style={[styles.banner, GROWING]} aria-hidden>
      <Picture name="shooting_outcome_shadow" style={styles.shadow} />
      {scored && (
        <View style={styles.scored}>
          <GreatTitle fontSize={1.5 * h1.fontSize}>{`+${addedPossession}`}</GreatTitle>
          <Picture name="shooting_scored_outcome" style={styles.ball} />
        </View>
      )}
      <GreatTitle fontSize={h2.fontSize} metal={scored ? 'gold' : 'steel'}>
        {text}
      </GreatTitle>
    </Animated.View>
  );
}

/** "+15 POSSESSION!" or "BLOCKED!" */
export function ShootingOutcome() {
  const outcome = useToldOutcome();
  const text = useTranslation(outcome?.scored ? 'POSSESSION!' : 'BLOCKED!');
  const told = outcome?.scored ? `+${outcome.addedPossession} ${text}` : text;
  // For what it is, the panel below has only an icon, and soon closes by itself.
  const reward = outcome?.reward.amount ? spokenReward(outcome.reward) : '';
  return (
    <>
      <SpokenText text={outcome ? `${told} ${reward}` : ''} />
      {outcome && <Banner {...outcome} text={text} />}
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  behindChest: { position: 'absolute', top: '28%', width: '100%', marginTop: -vspt(68), alignItems: 'center' },
  light: { height: vspt(136) },
  banner: {
    position: 'absolute',
    bottom: vspt(124),
    width: '100%',
    alignItems: 'center',
    paddingHorizontal: hspt(14),
  },
  scored: { flexDirection: 'row', alignItems: 'center', marginBottom: vspt(5) },
  // The ball is right of the picture's middle, and its light reaches behind the number.
  ball: { height: vspt(119), marginLeft: -vspt(36), zIndex: -1 },
  shadow: { position: 'absolute', bottom: -vspt(4), width: '70%' },
}));
