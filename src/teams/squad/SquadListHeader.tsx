import { View } from 'react-native';
import { createStyles } from '../../core';
import { ColumnTitle, rankingWidths, ROW_INSET } from '../../frame';
import { ListHeaderBackground } from '../../ui';
import { useIsManager } from '../captainRule';
import { MENU_CONTAINER_WIDTH } from './sizes';

/** The column titles of a list of players. */
export function SquadListHeaderLayout({ isManager = false }: { isManager?: boolean }) {
  const styles = useStyles();
  return (
    <ListHeaderBackground propStyles={styles.header}>
      <ColumnTitle propStyles={styles.position}>Pos</ColumnTitle>
      <View style={styles.flag} />
      <ColumnTitle propStyles={styles.player}>Player</ColumnTitle>
      <ColumnTitle propStyles={styles.level}>Level</ColumnTitle>
      <ColumnTitle propStyles={styles.points}>Points</ColumnTitle>
      {isManager && <View style={styles.menu} />}
    </ListHeaderBackground>
  );
}

export function SquadListHeader() {
  return <SquadListHeaderLayout isManager={useIsManager()} />;
}

const useStyles = createStyles((scale) => {
  const { hspt } = scale;
  const widths = rankingWidths(scale);
  return {
    header: { alignItems: 'center', paddingRight: hspt(ROW_INSET) },
    position: { width: widths.TEAM_STATS_CONTAINER_WIDTH },
    flag: { width: widths.COUNTRY_FLAG_CONTAINER_WIDTH },
    player: { flex: 1, alignItems: 'flex-start', paddingLeft: hspt(4) },
    level: { width: widths.PLAYER_LEVEL_CONTAINER_WIDTH },
    points: { width: widths.PLAYER_GOALS_CONTAINER_WIDTH },
    menu: { width: hspt(MENU_CONTAINER_WIDTH) },
  };
});
