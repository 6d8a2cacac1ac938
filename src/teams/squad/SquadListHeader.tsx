import { useScale } from '../../core';
import { ColumnTitles, rankingWidths } from '../../frame';
import { useIsManager } from '../captainRule';
import { MENU_CONTAINER_WIDTH } from './sizes';

/** The column titles of a list of players. */
export function SquadListHeaderLayout({ isManager = false }: { isManager?: boolean }) {
  const scale = useScale();
  const widths = rankingWidths(scale);
  return (
    <ColumnTitles
      columns={[
        ['Pos', widths.TEAM_STATS_CONTAINER_WIDTH],
        ['', widths.COUNTRY_FLAG_CONTAINER_WIDTH],
        ['Player'],
        ['Level', widths.PLAYER_LEVEL_CONTAINER_WIDTH],
        ['Points', widths.PLAYER_GOALS_CONTAINER_WIDTH],
        ['', isManager ? scale.hspt(MENU_CONTAINER_WIDTH) : 0],
      ]}
    />
  );
}

export function SquadListHeader() {
  return <SquadListHeaderLayout isManager={useIsManager()} />;
}
