import { View } from 'react-native';
import { createStyles, IMAGES, useIsUserTeam, useScale } from '../../../core';
import { TeamLogo } from '../../../emblems';
import type { Team } from '../../../protocol';
import { FitText, Flag, Picture } from '../../../ui';

export interface CardTeamProps {
  team: Team;
  isNationalTeam: boolean;
}

/** A side of the match, in the light of its colour: blue for the player's own. */
export function CardTeam({ team, isNationalTeam }: CardTeamProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isOwn = useIsUserTeam(team.id);
  return (
    <View style={styles.side}>
      <Picture name={isOwn ? IMAGES.TEAM_GLOW_BLUE : IMAGES.TEAM_GLOW_RED} style={styles.glow} />
      {isNationalTeam ? (
        <Flag type={team.flag ?? ''} propStyles={styles.flag} />
      ) : (
        <TeamLogo logo={team.logo} propStyles={{ height: vspt(28) }} />
      )}
      <FitText numberOfLines={2} style={[styles.name, isOwn && styles.ownName]}>
        {team.name}
      </FitText>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  side: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: hspt(4) },
  glow: { position: 'absolute', bottom: 0, left: 0, width: '100%', aspectRatio: 2.939655172413793 },
  flag: { height: vspt(28) * aspectRatioScale },
  name: { ...text.p7small, textAlign: 'center' },
  ownName: text.h7small,
}));
