import { useEffect } from 'react';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, dispatch, numberToStringWithSeparator, useAppSelector } from '../../core';
import { useIsUserTeamAway } from '../../match';
import { hairline, PictureMotion, preloadPictures, Translation } from '../../ui';
import { toggleIsStoryIntroFinished } from '../matchPlayScreen.slice';
import { storyOf, usePlay } from '../usePlay';
import { introAnimations } from './introAnimation';

/** Announces the throws of the play that has just ended. */
export function PlayStoryIntro() {
  const styles = useStyles();
  const isUserTeamAway = useIsUserTeamAway();
  const { finished } = usePlay();
  const isFinished = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.isStoryIntroFinished);
  const story = useAppSelector(storyOf);
  const number = useAppSelector(
    ({ matchScreen }) => matchScreen.matchPlays.find(({ id }) => id === story?.playId)?.number ?? '',
  );
  useEffect(() => void preloadPictures(introAnimations.home.assets.map(({ p }) => p)), []);
  if (!story || isFinished || finished) return null;
  const [home, away] = [story.homePossession, story.awayPossession].map(numberToStringWithSeparator);
  return (
    <View style={styles.stage}>
      <PictureMotion
        key={story.playId}
        document={introAnimations[isUserTeamAway ? 'away' : 'home']}
        autoPlay
        style={styles.whole}
        onEnd={() => dispatch(toggleIsStoryIntroFinished(true))}
      />
      <Animated.View key={`texts ${story.playId}`} role="status" style={[styles.texts, WITH_THE_BAND]}>
        <Translation textStyles={styles.title} values={{ number }}>
          MATCHPLAY #number#
        </Translation>
        <Text style={styles.possession}>{`${home} vs ${away}`}</Text>
      </Animated.View>
    </View>
  );
}

const WITH_THE_BAND = {
  animationName: {
    from: { opacity: 0 },
    '15%': { opacity: 0 },
    '25%': { opacity: 1 },
    '86%': { opacity: 1 },
    to: { opacity: 0 },
  },
  animationDuration: 2000,
  animationFillMode: 'both',
} as const;

const useStyles = createStyles(({ hspt, text }) => {
  const shadow = {
    textShadowColor: 'black',
    textShadowOffset: { width: 2 * hairline, height: 2 * hairline },
    textShadowRadius: hairline,
  };
  return {
    stage: { position: 'absolute', top: 0, zIndex: 150, width: '100%', aspectRatio: 1, pointerEvents: 'none' },
    whole: { width: '100%', height: '100%' },
    texts: { position: 'absolute', bottom: hspt(133), width: '100%', alignItems: 'center' },
    title: { ...text.p7small, ...shadow },
    possession: { ...text.h7, ...shadow, marginTop: hspt(78) },
  };
});
