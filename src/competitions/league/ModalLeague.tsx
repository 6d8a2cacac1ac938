import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useAppSelector, useLoad } from '../../core';
import { LoadedView, NothingFound } from '../../frame';
import { FIRST_LEAGUE_TROPHY_SEASON, type GetRoutes, LEAGUE_TYPE } from '../../protocol';
import { SectionTabs, useToday } from '../../ui';
import { getMatches, getRankings } from '../api';
import { NotStarted } from '../knockout/NotStarted';
import { CompetitionPanel, type PanelProps } from '../panel/CompetitionPanel';
import { MatchRow } from '../tables/MatchRow';
import { ScrollingRankings } from '../tables/RankingsTable';
import { currentMatchday } from './currentMatchday';
import { SeasonMatchdays } from './SeasonMatchdays';

const SECTION_TABS = ['RANKINGS', 'MATCHES'] as const;
const PLAYOFF_PLACES = 8;

interface TabMatchesProps extends Pick<GetRoutes['competitions/:id/matches'], 'matchdays' | 'teams'> {
  /** The matchday that the player has selected; by default the current one is shown. */
  chosen?: number;
  onChoose: (number: number) => void;
}

function TabMatches({ matchdays = [], teams, chosen, onChoose }: TabMatchesProps) {
  const styles = useStyles();
  const [current] = useState(() => currentMatchday(matchdays));
  const selected = chosen ?? current;
  const matches = matchdays.find(({ number }) => number === selected)?.matches ?? [];
  return (
    <>
      <SeasonMatchdays matchdays={matchdays} selected={selected} onSelect={onChoose} />
      <View style={styles.matches}>
        {matches.length === 0 && <NothingFound />}
        {matches.map((match) => (
          <MatchRow key={match.id} match={match} teams={teams} isStretched />
        ))}
      </View>
    </>
  );
}

/** The league's table and its matches by matchday. */
export function ModalLeague(panel: PanelProps) {
  const { id = 0 } = panel.competition;
  const [activeTab, setActiveTab] = useState<(typeof SECTION_TABS)[number]>('RANKINGS');
  const [matchday, setMatchday] = useState<number>();
  const hasTrophies = useAppSelector(({ userAccount }) => userAccount.season.number >= FIRST_LEAGUE_TROPHY_SEASON);
  const isTable = activeTab === 'RANKINGS';
  const today = useToday();
  const table = useLoad(isTable && id ? `${id} ${today}` : '', { request: () => getRankings(id) });
  const season = useLoad(!isTable && id ? `${id} ${today}` : '', { request: () => getMatches(id) });
  if (!id) {
    return (
      <CompetitionPanel {...panel}>
        <NotStarted competition={panel.competition} />
      </CompetitionPanel>
    );
  }
  return (
    <CompetitionPanel {...panel}>
      <SectionTabs tabs={SECTION_TABS} activeTab={activeTab} onPress={setActiveTab} />
      {isTable ? (
        <LoadedView load={table}>
          {({ rankings }) => (
            <ScrollingRankings
              rankings={rankings}
              promoted={PLAYOFF_PLACES}
              podiumOf={hasTrophies ? LEAGUE_TYPE : undefined}
            />
          )}
        </LoadedView>
      ) : (
        <LoadedView load={season}>
          {(answer) => <TabMatches {...answer} chosen={matchday} onChoose={setMatchday} />}
        </LoadedView>
      )}
    </CompetitionPanel>
  );
}

const useStyles = createStyles(() => ({
  matches: { flex: 1, width: '100%', backgroundColor: 'rgba(21, 22, 28, 0.9)' },
}));
