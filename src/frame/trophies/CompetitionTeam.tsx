import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { TeamEmblem } from '../../emblems';
import type { TeamBadge } from '../../protocol';
import { FitText } from '../../ui';

/** The team with which the player won it. */
export function CompetitionTeam({ team }: { team: TeamBadge }) {
  const styles = useStyles();
  const { vspt, boxShrink } = useScale();
  return (
    <View style={styles.team}>
      <TeamEmblem team={team} height={vspt(11) * boxShrink} />
      <FitText style={styles.name}>{team.name}</FitText>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  team: { maxWidth: '80%', flexDirection: 'row', alignItems: 'center', marginTop: vspt(2) },
  name: { ...text.p8, flexShrink: 1, marginLeft: hspt(6), textTransform: 'uppercase' },
}));
