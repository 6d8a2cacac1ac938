import { useEffect } from 'react';
import { dispatch, matchChannel, readState, useAppSelector, useChannel } from '../core';
import { addMatchPlayStory, addPossessionAlert, finishMatchPlay } from '../match';
import { addPlayPossession, setAnimatedMatchPlayEmoji, updateMatchPlayEmojis } from './matchPlayScreen.slice';
import { playOf, storyOf } from './usePlay';

/** So long emojis may rise, whether anybody shows them or not; one that comes meanwhile takes the place of the last. */
const EMOJI = 1000;

/** What the others do in this play, and how the match's plays end. */
export function MatchPlayEvents({ matchId }: { matchId: number }) {
  const isHere = (playId: number) => playId === readState().matchPlayScreen.matchPlay.id;
  const isOwn = (userId: number) => userId === readState().userProfile.userId;

  useChannel(matchChannel, matchId, {
    MatchPlayPossessionIncreased: (gain) => {
      const { playId, teamId, possession, user, fromGift } = gain;
      // What the player wins himself is added as it lands; a gift has no flight of its own.
      if (!isHere(playId) || (isOwn(user.id) && !fromGift)) return;
      const { homeTeam, awayTeam } = readState().matchScreen.match;
      if (teamId !== homeTeam?.id && teamId !== awayTeam?.id) return;
      dispatch(addPlayPossession({ isAwayTeam: teamId === awayTeam?.id, user, possession }));
      dispatch(addPossessionAlert(gain));
    },
    MatchPlayFinished: (story) => dispatch(addMatchPlayStory(story)),
    MatchEmojiToggled: ({ playId, userId, emoji }) => {
      // The player's own is there as soon as the server has taken it.
      if (!isHere(playId) || isOwn(userId)) return;
      dispatch(updateMatchPlayEmojis({ userId, emoji }));
      dispatch(setAnimatedMatchPlayEmoji({ playId, userId, emojiId: emoji }));
    },
  });

  const isEmojiRising = useAppSelector(({ matchPlayScreen }) => matchPlayScreen.animatedMatchPlayEmoji !== null);
  useEffect(() => {
    if (!isEmojiRising) return undefined;
    const timer = setTimeout(() => dispatch(setAnimatedMatchPlayEmoji(null)), EMOJI);
    return () => clearTimeout(timer);
  }, [isEmojiRising]);

  // Over a finished play no throws of the next ones are shown: they just count.
  const untold = useAppSelector((state) => (playOf(state).finished ? storyOf(state) : undefined));
  useEffect(() => {
    if (untold) dispatch(finishMatchPlay(untold));
  }, [untold]);
  return null;
}
