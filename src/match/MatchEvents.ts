import { dispatch, matchChannel, readState, useChannel } from '../core';
import { addMatchPlayPossession, addMatchPlayStory, addPossessionAlert } from './matchScreen.slice';

/** Updates the list of plays by live events. */
export function MatchEvents({ matchId }: { matchId: number }) {
  useChannel(matchChannel, matchId, {
    MatchPlayPossessionIncreased: (gain) => {
      // An overtime play may not be loaded yet.
      if (!readState().matchScreen.matchPlays.some(({ id }) => id === gain.playId)) return;
      dispatch(addMatchPlayPossession(gain));
      dispatch(addPossessionAlert(gain));
    },
    MatchPlayFinished: (story) => dispatch(addMatchPlayStory(story)),
  });
  return null;
}
