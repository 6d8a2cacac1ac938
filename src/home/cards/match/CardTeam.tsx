import { View } from 'react-native';
import { createStyles, useIsUserTeam, useScale } from '../../../core';
import { TeamLogo } from '../../../emblems';
import type { EitherTeam } from '../../../protocol';
import { Flag, Picture } from '../../../ui';
import { CardFigure } from '../cardParts';

/** One side of the match, lit in its colour: blue for the player's own. */
export function CardTeam({ team }: { team: EitherTeam }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isOwn = useIsUserTeam(team.id);
  return (
    <View style={styles.side}>
      <Picture name={isOwn ? 'team_glow_blue' : 'team_glow_red'} style={styles.glow} />
      <CardFigure name={team.name} nameStyle={isOwn && styles.ownName}>
        {team.nationalTeam ? (
          <Flag type={team.flag} propStyles={styles.flag} />
        ) : (
          <TeamLogo logo={team.logo} propStyles={{ height: vspt(28) }} />
        )}
      </CardFigure>
    </View>
  );
}

const useStyles = createStyles(({ text }) => ({
  side: { flex: 1 },
  glow: { position: 'absolute', bottom: 0, left: 0, width: '100%', aspectRatio: 2.939655172413793 },
  flag: { height: '100%' },
  ownName: text.h7small,
}));
