import { dispatch, matchChannel, readState, useChannel } from '../core';
import { addMatchPlayPossession, addMatchPlayStory, addPossessionAlert } from './matchScreen.slice';

/** What happens on the courts, as the list of plays shows it. */
export function MatchEvents({ matchId }: { matchId: number }) {
  useChannel(matchChannel, matchId, {
    MatchPlayPossessionIncreased: (gain) => {
      // An overtime play may not have been loaded yet.
      if (!readState().matchScreen.matchPlays.some(({ id }) => id === gain.playId)) return;
      dispatch(addMatchPlayPossession(gain));
      dispatch(addPossessionAlert(gain));
    },
    MatchPlayFinished: (story) => dispatch(addMatchPlayStory(story)),
  });
  return null;
}
