import { IMAGES, useAppDispatch, useAppSelector } from '../core';
import { CompetitionHeaderContainer, CompetitionInfo, CompetitionInfoButton } from '../frame';
import { toggleLeagueModalLeagueInfo } from './leagueModal.slice';

export function LeagueHeader() {
  const showsRules = useAppSelector(({ leagueModal }) => leagueModal.leagueInfo);
  const dispatch = useAppDispatch();
  return (
    <CompetitionHeaderContainer bgUri={IMAGES.LEAGUE_HEADER_BG}>
      <CompetitionInfo competitionType={1} competitionName="LEAGUE">
        {!showsRules && <CompetitionInfoButton onPress={() => dispatch(toggleLeagueModalLeagueInfo(true))} />}
      </CompetitionInfo>
    </CompetitionHeaderContainer>
  );
}
