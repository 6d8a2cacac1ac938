import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import {
  allowReopening,
  dispatch,
  type GameRoutes,
  HomeNavigationScreens,
  matchChannel,
  ModalTypes,
  readState,
  openOnce,
  updateScreen,
  useAppSelector,
  useChannel,
  useLoad,
} from '../core';
import { CommonScreenBackground } from '../frame';
import type { Id } from '../protocol';
import { getMatch } from './api';
import { MatchHeader } from './header/MatchHeader';
import { MatchPlaysListHeader } from './header/MatchPlaysListHeader';
import { LiveView } from './LiveView';
import { MatchEvents } from './MatchEvents';
import { MatchOnlineUsers } from './MatchOnlineUsers';
import {
  clearMatchPlayStories,
  resetMatchScreenReducer,
  setMatchDetails,
  setMatchFocusedPlayId,
} from './matchScreen.slice';
import { chooseFocusedPlay } from './plays/focusedPlay';
import { MatchPlays } from './plays/MatchPlays';

const ask = async (matchId: Id) => {
  const { matchPlays: asked } = readState().matchScreen;
  return { ...(await getMatch(matchId)), asked };
};

const store = (answer: Awaited<ReturnType<typeof ask>>) => {
  dispatch(setMatchDetails(answer));
  // Whoever comes back from a play finds the list as it was.
  if (!readState().matchScreen.focusedPlayId) dispatch(setMatchFocusedPlayId(chooseFocusedPlay(readState())));
  const { match } = answer;
  if (match.liveMatchGift) openOnce(`match ${match.id}`, { type: ModalTypes.LiveMatchReward, data: { match } });
};

/** What is seen of the match while no play of it lies over the screen; loaded anew each time. */
function ShownMatch({ matchId }: { matchId: number }) {
  const hasMorePlays = useAppSelector(({ matchScreen }) => matchScreen.hasMorePlays);
  const load = useLoad(matchId, { request: () => ask(matchId), onAnswer: store });

  useEffect(() => {
    dispatch(updateScreen(HomeNavigationScreens.Match));
    return () => {
      dispatch(clearMatchPlayStories());
    };
  }, []);
  const loadMore = useEffectEvent(load.loadAgain);
  useEffect(() => {
    if (hasMorePlays) loadMore();
  }, [hasMorePlays]);

  return (
    <LiveView matchId={matchId} load={load}>
      {() => (
        <>
          <MatchEvents matchId={matchId} />
          <MatchHeader />
          <MatchPlaysListHeader />
          <MatchPlays />
        </>
      )}
    </LiveView>
  );
}

/** One match: who plays, how it stands, and all its plays. */
export function MatchScreen() {
  const { matchId } = useRoute<RouteProp<GameRoutes, 'Match'>>().params;
  const isFocused = useIsFocused();
  // A play lies over this screen and needs the channel too.
  useChannel(matchChannel, matchId, {});
  useEffect(() => allowReopening('match'), []);
  useEffect(
    () => () => {
      dispatch(resetMatchScreenReducer());
    },
    [],
  );
  return (
    <CommonScreenBackground>
      <MatchOnlineUsers />
      {isFocused && <ShownMatch matchId={matchId} />}
    </CommonScreenBackground>
  );
}
