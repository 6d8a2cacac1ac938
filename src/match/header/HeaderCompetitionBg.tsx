import { competitionOf, HomeNavigationScreens, useAppSelector } from '../../core';
import { Duel } from '../../frame';
import { useIsUserTeamAway } from '../sides';

/** The competition's players at both ends of a match's header; they step back while a play's story is told. */
export function HeaderCompetitionBg() {
  const type = useAppSelector(({ matchScreen }) => matchScreen.match.competition?.type ?? 0);
  const isSwapped = useIsUserTeamAway();
  const isDim = useAppSelector(
    ({ matchScreen, navigation }) =>
      matchScreen.stories.length > 0 && navigation.screen === HomeNavigationScreens.MatchPlay,
  );
  const duel = competitionOf(type)?.duel;
  return duel && <Duel {...duel} isSwapped={isSwapped} isDim={isDim} />;
}
