import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import type { PlayStory } from '../../protocol';
import { findDecidingShot } from './decidingThrow';
import { byShots } from './FinishedPlayStory';
import { NoAttemptStory } from './NoAttemptStory';
import { PlayStoryBackground } from './PlayStoryBackground';
import { Shooter } from './Shooter';

/** The background is seen before the first shooter comes. */
const ENTRANCE = 500;
const NOBODY_SHOOTS = 1000;

export interface LiveThrowsProps {
  matchPlayStory: PlayStory;
  inMatchScreen?: boolean;
  isUserPlay?: boolean;
  /** Once, when the last shot has landed; never for a view that has gone. */
  onSimulationComplete: () => void;
}

/** Shows how the side with more possession shoots, player after player. */
export function LiveThrows({
  matchPlayStory,
  inMatchScreen = false,
  isUserPlay = false,
  onSimulationComplete,
}: LiveThrowsProps) {
  const styles = useStyles();
  const [index, setIndex] = useState(-1);
  const { homePossession, awayPossession, throws } = matchPlayStory;
  const isEqual = homePossession === awayPossession;
  const isAwayTeam = awayPossession > homePossession;
  const shooters = isEqual ? [] : byShots(throws).filter(({ points }) => points.length > 0);
  const shooter = shooters[index];
  const isLastPlay = useAppSelector(({ matchScreen }) =>
    matchScreen.matchPlays.every(({ id, finished }) => finished || id === matchPlayStory.playId),
  );
  const shotsBefore = shooters.slice(0, Math.max(0, index)).reduce((sum, { points }) => sum + points.length, 0);

  const enter = useEffectEvent(() => (shooters.length > 0 ? setIndex(0) : onSimulationComplete()));
  useEffect(() => {
    const timer = setTimeout(() => enter(), shooters.length > 0 ? ENTRANCE : NOBODY_SHOOTS);
    return () => clearTimeout(timer);
  }, [shooters.length]);

  return (
    <View style={[styles.frame, inMatchScreen ? styles.whole : styles.strip]}>
      {shooters.length === 0 ? (
        <NoAttemptStory haveEqualPossession={isEqual} />
      ) : (
        <PlayStoryBackground isAwayTeam={isAwayTeam} isUserPlay={isUserPlay}>
          <View style={[styles.stage, isAwayTeam ? styles.awayStage : styles.homeStage]}>
            {shooter && (
              <Shooter
                key={index}
                shooter={shooter}
                isAwayTeam={isAwayTeam}
                decidingShot={isLastPlay ? findDecidingShot(matchPlayStory, shooters) - shotsBefore : 0}
                onDone={() => (index + 1 < shooters.length ? setIndex(index + 1) : onSimulationComplete())}
              />
            )}
          </View>
        </PlayStoryBackground>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  frame: { width: '100%', justifyContent: 'center', paddingHorizontal: hspt(10) },
  whole: { height: '100%' },
  strip: { height: vspt(22) },
  stage: { width: '100%', height: vspt(22) },
  homeStage: { alignItems: 'flex-start', paddingLeft: hspt(55) },
  awayStage: { alignItems: 'flex-end', paddingRight: hspt(55) },
}));
