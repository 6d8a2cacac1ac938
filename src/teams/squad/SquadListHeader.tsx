import { View } from 'react-native';
import { COLORS, createStyles } from '../../core';
import { rankingWidths, ROW_INSET } from '../../frame';
import { ListHeaderBackground, Translation } from '../../ui';
import { useIsCaptain } from '../captainRule';
import { MENU_CONTAINER_WIDTH } from './sizes';

/** The titles over the cells of a list of players. */
export function SquadListHeaderLayout({ isManager = false }: { isManager?: boolean }) {
  const styles = useStyles();
  return (
    <ListHeaderBackground propStyles={styles.header}>
      <Translation textStyles={[styles.title, styles.position]}>Pos</Translation>
      <View style={styles.flag} />
      <Translation textStyles={[styles.title, styles.player]}>Player</Translation>
      <Translation textStyles={[styles.title, styles.level]}>Level</Translation>
      <Translation textStyles={[styles.title, styles.points]}>Points</Translation>
      {isManager && <View style={styles.menu} />}
    </ListHeaderBackground>
  );
}

export function SquadListHeader() {
  return <SquadListHeaderLayout isManager={useIsCaptain()} />;
}

const useStyles = createStyles((scale) => {
  const { hspt, text } = scale;
  const widths = rankingWidths(scale);
  return {
    header: { alignItems: 'center', paddingRight: hspt(ROW_INSET) },
    title: { ...text.p8, color: COLORS.LIGHT_BLUE },
    position: { width: widths.TEAM_STATS_CONTAINER_WIDTH },
    flag: { width: widths.COUNTRY_FLAG_CONTAINER_WIDTH },
    player: { flex: 1, textAlign: 'left', paddingLeft: hspt(4) },
    level: { width: widths.PLAYER_LEVEL_CONTAINER_WIDTH },
    points: { width: widths.PLAYER_GOALS_CONTAINER_WIDTH },
    menu: { width: hspt(MENU_CONTAINER_WIDTH) },
  };
});
