import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { createStyles, useAppDispatch, useAppSelector, useScale } from '../../core';
import type { PlayStory } from '../../protocol';
import { preloadPictures } from '../../ui';
import { addMatchPoints } from '../matchScreen.slice';
import { useSideColour } from '../sides';
import { decidingShooters, findDecidingShot } from './decidingThrow';
import { NoAttemptStory } from './NoAttemptStory';
import { PlayStoryBackground } from './PlayStoryBackground';
import { Shooter } from './Shooter';
import { shootersOf } from './shooters';
import { throwShooters } from './throwsAnimation';

/** The hall is seen before the first shooter comes. */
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
  const dispatch = useAppDispatch();
  const { hspt } = useScale();
  /** Whose turn it is, and which of his shots; 0 while his balls line up. */
  const [{ index, shot }, setTurn] = useState({ index: -1, shot: 0 });
  const { homePossession, awayPossession } = matchPlayStory;
  const isAwayTeam = awayPossession > homePossession;
  const side = useSideColour(isAwayTeam);
  const shooters = shootersOf(matchPlayStory).filter(({ points }) => points.length > 0);
  const shooter = shooters[index];
  const scored = shooter?.points[shot - 1] ?? 0;
  const isLastPlay = useAppSelector(({ matchScreen }) =>
    matchScreen.matchPlays.every(({ id, finished }) => finished || id === matchPlayStory.playId),
  );
  const shotsBefore = shooters.slice(0, Math.max(0, index)).reduce((sum, { points }) => sum + points.length, 0);
  const isDeciding = isLastPlay && shot > 0 && shotsBefore + shot === findDecidingShot(matchPlayStory, shooters);

  // They are needed one after the other, each at once.
  useEffect(() => {
    const people = [...throwShooters[side], ...(isLastPlay ? decidingShooters[side] : [])];
    void preloadPictures(people.flatMap(({ assets }) => assets.map(({ p }) => p)));
  }, [side, isLastPlay]);

  const enter = useEffectEvent(() => (shooters.length > 0 ? setTurn({ index: 0, shot: 0 }) : onSimulationComplete()));
  useEffect(() => {
    const timer = setTimeout(() => enter(), shooters.length > 0 ? ENTRANCE : NOBODY_SHOOTS);
    return () => clearTimeout(timer);
  }, [shooters.length]);

  const land = () => {
    dispatch(addMatchPoints({ key: isAwayTeam ? 'awayPoints' : 'homePoints', points: scored }));
    if (shot < (shooter?.points.length ?? 0)) setTurn({ index, shot: shot + 1 });
    else if (index + 1 < shooters.length) setTurn({ index: index + 1, shot: 0 });
    else onSimulationComplete();
  };

  return (
    <View style={[styles.frame, inMatchScreen ? styles.whole : styles.strip]}>
      {shooters.length === 0 ? (
        <NoAttemptStory haveEqualPossession={homePossession === awayPossession} />
      ) : (
        <PlayStoryBackground
          isAwayTeam={isAwayTeam}
          isUserPlay={isUserPlay}
          isEmpty={!shooter}
          isDecided={isDeciding ? scored > 0 : undefined}
          margin={hspt(55)}
        >
          <View style={[styles.stage, isAwayTeam ? styles.awayStage : styles.homeStage]}>
            {shooter && (
              <Shooter
                key={index}
                shooter={shooter}
                index={index}
                isAwayTeam={isAwayTeam}
                side={side}
                inMatchScreen={inMatchScreen}
                shot={shot}
                isDeciding={isDeciding}
                onLinedUp={() => setTurn({ index, shot: 1 })}
                onLanded={land}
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
