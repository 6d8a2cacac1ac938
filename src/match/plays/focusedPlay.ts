import { LIVE_PLAY_COUNTDOWN, serverNow } from '../../core';
import type { Id, MatchPlaySummary } from '../../protocol';
import type { RootState } from '../../store';
import { isOwnMatch } from '../sides';

export const isMainPlayer = ({ homePlayers, awayPlayers }: MatchPlaySummary, userId: Id) =>
  [...homePlayers, ...awayPlayers].some(({ user }) => user.id === userId);

/** The player's own next play, else the next one to end; the last one in a match of other teams. */
export const chooseFocusedPlay = (state: RootState): Id => {
  const { match, matchPlays } = state.matchScreen;
  if (match.finished) return 0;
  const [last] = matchPlays;
  if (!last || !isOwnMatch(state)) return last?.id ?? 0;
  const own = matchPlays.find((play) => isMainPlayer(play, state.userProfile.userId));
  if (own && !own.finished) return own.id;
  const next = matchPlays.findIndex(({ finished }) => finished) - 1;
  return (matchPlays[Math.max(0, next)] ?? last).id;
};

/** The index of the play at which the list opens: the live one, else the focused one; -1 for neither. */
export const findPlayToShow = ({ matchScreen }: RootState) => {
  const { match, matchPlays, focusedPlayId } = matchScreen;
  const isRunning = !match.finished && !!match.startAt && Date.parse(match.startAt.datetime) < serverNow();
  return matchPlays.findIndex(({ id, endsIn }) =>
    isRunning ? endsIn > 0 && endsIn <= LIVE_PLAY_COUNTDOWN : id === focusedPlayId,
  );
};
