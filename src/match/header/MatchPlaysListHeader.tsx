import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale, useTranslation } from '../../core';
import { MatchCardHeader } from '../../home';
import { ImageIcon, ListHeaderBackground } from '../../ui';

function TeamLevel({ level, isAwayTeam = false }: { level: number; isAwayTeam?: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const label = useTranslation('Level');
  return (
    <View accessible aria-label={`${label} ${level}`} style={[styles.side, isAwayTeam && styles.mirrored]}>
      <View style={styles.space} />
      <ImageIcon type="LEVEL" height={vspt(7)} />
      <Text style={styles.level}>{level}</Text>
    </View>
  );
}

/** The competition, between the levels of the two teams. */
export function MatchPlaysListHeader() {
  const match = useAppSelector(({ matchScreen }) => matchScreen.match);
  if (match.id === undefined) return null;
  return (
    <ListHeaderBackground propStyles={{ alignItems: 'center', justifyContent: 'center' }}>
      <TeamLevel level={match.homeTeam.teamLevel} />
      <MatchCardHeader {...match} />
      <TeamLevel level={match.awayTeam.teamLevel} isAwayTeam />
    </ListHeaderBackground>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
  space: { width: hspt(44) },
  level: { ...text.h8, marginHorizontal: hspt(3) },
}));
