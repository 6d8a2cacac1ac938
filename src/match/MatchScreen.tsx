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
  stateWhenAsked,
  updateScreen,
  useAppSelector,
  useChannel,
  useLoad,
  useOnLeave,
} from '../core';
import { CommonScreenBackground } from '../frame';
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

const store = (answer: Awaited<ReturnType<typeof getMatch>>) => {
  dispatch(setMatchDetails({ ...answer, asked: stateWhenAsked(answer).matchScreen.matchPlays }));
  // After a play the list shows the same play as before.
  if (!readState().matchScreen.focusedPlayId) dispatch(setMatchFocusedPlayId(chooseFocusedPlay(readState())));
  const { match } = answer;
  if (match.liveMatchGift) openOnce(`match ${match.id}`, { type: ModalTypes.LiveMatchReward, data: { match } });
};

/** The content of the screen. It is unmounted while a play covers it, and loads again afterwards. */
function ShownMatch({ matchId }: { matchId: number }) {
  const hasMorePlays = useAppSelector(({ matchScreen }) => matchScreen.hasMorePlays);
  const load = useLoad(matchId, { request: () => getMatch(matchId), onAnswer: store });

  useEffect(() => {
    dispatch(updateScreen(HomeNavigationScreens.Match));
  }, []);
  useOnLeave(() => dispatch(clearMatchPlayStories()));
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

/** A match: teams, score and all its plays. */
export function MatchScreen() {
  const { matchId } = useRoute<RouteProp<GameRoutes, 'Match'>>().params;
  const isFocused = useIsFocused();
  // Joined here, so that it stays joined while a play covers this screen.
  useChannel(matchChannel, matchId, {});
  useEffect(() => allowReopening('match'), []);
  useOnLeave(() => dispatch(resetMatchScreenReducer()));
  return (
    <CommonScreenBackground>
      <MatchOnlineUsers />
      {isFocused && <ShownMatch matchId={matchId} />}
    </CommonScreenBackground>
  );
}
