import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import Animated from 'react-native-reanimated';
import { createStyles, dispatch, useAppSelector } from '../../core';
import { finishMatchPlay, FinishedPlayStory, LiveThrows } from '../../match';
import type { PlayStory } from '../../protocol';
import { setMatchPlay, toggleIsStoryIntroFinished } from '../matchPlayScreen.slice';
import { storyOf, usePlay } from '../usePlay';

const SUMMARY = 3000;

/** The throws of one play; another play's are followed by a summary, this one's stay in the header. */
function ToldStory({ story }: { story: PlayStory }) {
  const play = usePlay();
  const [isSummary, setIsSummary] = useState(false);

  // Also when a newer answer takes the story away, or the player leaves: the next one begins with its intro.
  useLayoutEffect(
    () => () => {
      dispatch(toggleIsStoryIntroFinished(false));
    },
    [],
  );

  const end = () => dispatch(finishMatchPlay(story));
  const endSummary = useEffectEvent(end);
  useEffect(() => {
    if (!isSummary) return;
    const timer = setTimeout(() => endSummary(), SUMMARY);
    return () => clearTimeout(timer);
  }, [isSummary]);

  const complete = () => {
    if (play.id !== story.playId) {
      setIsSummary(true);
      return;
    }
    const { homePossession, awayPossession, throws } = story;
    dispatch(setMatchPlay({ ...play, finished: true, endsIn: 0, homePossession, awayPossession, throws }));
    end();
  };

  if (isSummary) return <FinishedPlayStory playStory={story} />;
  return <LiveThrows matchPlayStory={story} onSimulationComplete={complete} />;
}

const OPENING = 500;

/** The teams above make themselves small first. */
const WHEN_THERE_IS_ROOM = {
  animationName: { from: { opacity: 0 }, '60%': { opacity: 0 } },
  animationDuration: OPENING,
} as const;

/** Opens below the score as soon as a story's intro has played. */
export function PlayStoryContainer() {
  const styles = useStyles();
  const story = useAppSelector(storyOf);
  const isIntroFinished = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.isStoryIntroFinished);
  const isOpen = !!story && isIntroFinished;
  return (
    <Animated.View style={[styles.area, isOpen && styles.open]}>
      {isOpen && (
        <Animated.View key={story.playId} style={WHEN_THERE_IS_ROOM}>
          <ToldStory story={story} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  area: {
    width: '100%',
    height: vspt(5),
    justifyContent: 'center',
    transitionProperty: 'height',
    transitionDuration: OPENING,
  },
  open: { height: vspt(24) },
}));
