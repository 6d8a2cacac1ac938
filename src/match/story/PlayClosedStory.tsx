import { dispatch } from '../../core';
import type { PlayStory } from '../../protocol';
import { finishMatchPlay } from '../matchScreen.slice';
import { LiveThrows } from './LiveThrows';

/** The throws of a play that has just ended, in its row of the list. */
export function PlayClosedStory({ story, isUserPlay }: { story: PlayStory; isUserPlay: boolean }) {
  return (
    <LiveThrows
      matchPlayStory={story}
      inMatchScreen
      isUserPlay={isUserPlay}
      onSimulationComplete={() => dispatch(finishMatchPlay(story))}
    />
  );
}
