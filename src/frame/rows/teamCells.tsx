import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import type { TeamBadge } from '../../protocol';
import { FitText, ImageIcon, paleText, softTextShadow, Touchable } from '../../ui';
import { type Cell, rankingWidths } from './widths';

interface TeamDetailsProps {
  team?: Pick<TeamBadge, 'logo' | 'name'>;
  isUserTeam?: boolean;
  isNameHidden?: boolean;
  onPress?: () => unknown;
}

export function TeamDetails({ team, isUserTeam = false, isNameHidden = false, onPress }: TeamDetailsProps) {
  const styles = useStyles();
  return (
    <Touchable
      activeOpacity={0.7}
      label={isNameHidden ? team?.name : undefined}
      onPress={onPress}
      style={[styles.team, isNameHidden && styles.onlyLogo]}
    >
      {team && (
        <View style={styles.logo}>
          <TeamLogo logo={team.logo} />
        </View>
      )}
      {team && !isNameHidden && (
        <View style={styles.teamName}>
          <FitText numberOfLines={2} style={isUserTeam ? styles.ownName : styles.name}>
            {team.name}
          </FitText>
        </View>
      )}
    </Touchable>
  );
}

export function TeamPointsRatio({
  pointsRatio,
  isUserTeam = false,
  propStyles,
}: Cell & { pointsRatio: number | string; isUserTeam?: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.ratio, propStyles]}>
      <ImageIcon type="BALL" height={vspt(6.5)} propStyles={styles.ratioIcon} />
      <Text style={isUserTeam ? styles.ownName : styles.stat}>{pointsRatio}</Text>
    </View>
  );
}

interface TeamStatsProps extends Cell {
  stat: number | string;
  isUserTeam?: boolean;
  textStyles?: StyleProp<TextStyle>;
}

/** A place or any single number. */
export function TeamStats({ stat, isUserTeam = false, propStyles, textStyles }: TeamStatsProps) {
  const styles = useStyles();
  return (
    <View style={[styles.stats, propStyles]}>
      <FitText style={[isUserTeam ? styles.ownName : styles.stat, textStyles]}>{String(stat)}</FitText>
    </View>
  );
}

const useStyles = createStyles((scale) => {
  const { hspt, text } = scale;
  const widths = rankingWidths(scale);
  const row = { height: '100%', flexDirection: 'row', alignItems: 'center' } as const;
  const centredRow = { ...row, justifyContent: 'center' } as const;
  return {
    team: { ...row, flex: 1, overflow: 'hidden' },
    onlyLogo: { justifyContent: 'center' },
    logo: { height: '85%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
    teamName: { flex: 1, marginLeft: hspt(5), marginRight: hspt(3) },
    name: { ...text.p8, ...softTextShadow, flexShrink: 1 },
    ownName: { ...text.h8, flexShrink: 1 },
    ratio: { ...centredRow, width: widths.TEAM_POINTS_RATIO_CONTAINER_WIDTH },
    ratioIcon: { marginRight: hspt(3) },
    stats: { ...centredRow, width: widths.TEAM_STATS_CONTAINER_WIDTH },
    stat: { ...text.p8, ...paleText },
  };
});
