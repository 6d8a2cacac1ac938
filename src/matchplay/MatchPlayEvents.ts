import { useEffect } from 'react';
import { dispatch, matchChannel, readState, useAppSelector, useChannel, useTimeout } from '../core';
import { addMatchPlayStory, addPossessionAlert, finishMatchPlay } from '../match';
import { EMOJI_TIME } from './court/SupportPlayerEmoji';
import { addPlayPossession, setAnimatedMatchPlayEmoji, updateMatchPlayEmojis } from './matchPlayScreen.slice';
import { playOf, storyOf } from './usePlay';

/** Live events of this play, and the results of all plays of the match. */
export function MatchPlayEvents({ matchId }: { matchId: number }) {
  const isHere = (playId: number) => playId === readState().matchPlayScreen.matchPlay.id;
  const isOwn = (userId: number) => userId === readState().userProfile.userId;

  useChannel(matchChannel, matchId, {
    MatchPlayPossessionIncreased: (gain) => {
      const { playId, teamId, possession, user, fromGift } = gain;
      // The player's own gains are added when they land; a gift does not fly.
      if (!isHere(playId) || (isOwn(user.id) && !fromGift)) return;
      const { homeTeam, awayTeam } = readState().matchScreen.match;
      if (teamId !== homeTeam?.id && teamId !== awayTeam?.id) return;
      dispatch(addPlayPossession({ isAwayTeam: teamId === awayTeam?.id, user, possession }));
      dispatch(addPossessionAlert(gain));
    },
    MatchPlayFinished: (story) => dispatch(addMatchPlayStory(story)),
    MatchEmojiToggled: ({ playId, userId, emoji }) => {
      // The player's own emoji is set when the server has accepted it.
      if (!isHere(playId) || isOwn(userId)) return;
      dispatch(updateMatchPlayEmojis({ playId, userId, emoji }));
      dispatch(setAnimatedMatchPlayEmoji({ playId, userId, emojiId: emoji }));
    },
  });

  // One that did not rise must not do so later, when its player has lost his card.
  const emoji = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.animatedMatchPlayEmoji);
  useTimeout(() => dispatch(setAnimatedMatchPlayEmoji(null)), emoji !== null && EMOJI_TIME, emoji);

  // On the screen of a finished play, the throws of later plays are not shown; their result counts at once.
  const skipped = useAppSelector((state) => (playOf(state).finished ? storyOf(state) : undefined));
  useEffect(() => {
    if (skipped) dispatch(finishMatchPlay(skipped));
  }, [skipped]);
  return null;
}
