import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS, createStyles, formatTimeStatus, getScale, useScale } from '../../core';
import { TeamLogo, UserAvatar } from '../../emblems';
import type { Player, TeamBadge } from '../../protocol';
import { FitText, Flag, ImageIcon, LiveBullet, Touchable, Translation } from '../../ui';

/** The widths that a list's titles share with its rows, for the present screen. Numbers take what their letters need. */
export const rankingWidths = ({ vspt, hspt, aspectRatioScale } = getScale()) => ({
  COUNTRY_FLAG_CONTAINER_WIDTH: vspt(15),
  PLAYER_GOALS_CONTAINER_WIDTH: vspt(33) * aspectRatioScale,
  PLAYER_LEVEL_CONTAINER_WIDTH: Math.max(vspt(33) * aspectRatioScale, hspt(55)),
  TEAM_POINTS_RATIO_CONTAINER_WIDTH: vspt(28) * aspectRatioScale,
  TEAM_STATS_CONTAINER_WIDTH: hspt(50),
  TEAM_LOGO_CONTAINER_WIDTH: hspt(70),
});

interface Cell {
  /** Laid over the cell's own box, such as another width. */
  propStyles?: StyleProp<ViewStyle>;
}

export function CountryFlag({ flag, propStyles }: Cell & { flag: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.flagCell, propStyles]}>
      <Flag type={flag} propStyles={styles.flag} />
    </View>
  );
}

/** Empty for a player without points. */
export function PlayerPoints({ points = 0, propStyles }: Cell & { points?: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.points, propStyles]}>
      {points > 0 && (
        <>
          <ImageIcon type="BALL" height={vspt(6)} propStyles={styles.pointsIcon} />
          <Text style={styles.number}>{points}</Text>
        </>
      )}
    </View>
  );
}

export interface PlayerInfoProps {
  user: Pick<Player, 'avatar' | 'playerUsername'>;
  isCurrentPlayer?: boolean;
  /** Of the avatar. */
  height?: number;
  hasManagerTag?: boolean;
  /** Details under the name. */
  children?: ReactNode;
}

export function PlayerInfo({
  user,
  isCurrentPlayer = false,
  height,
  hasManagerTag = false,
  children,
}: PlayerInfoProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.player}>
      <UserAvatar avatar={user.avatar} height={height ?? vspt(30)} />
      <View style={styles.playerColumn}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={isCurrentPlayer ? styles.ownName : styles.name}>
            {user.playerUsername}
          </Text>
          {hasManagerTag && <ImageIcon type="CAPTAIN_TAG" height={vspt(6.5)} propStyles={styles.tag} />}
        </View>
        {children ? <View style={styles.details}>{children}</View> : null}
      </View>
    </View>
  );
}

export interface PlayerLastSeenProps {
  /** Since he was last there. */
  seconds: number;
  isOnline: boolean;
}

/** A detail under a player's name. */
export function PlayerLastSeen({ seconds, isOnline }: PlayerLastSeenProps) {
  const styles = useStyles();
  const { status, time } = formatTimeStatus(seconds);
  return (
    <>
      {isOnline && <LiveBullet propStyles={styles.live} />}
      <Translation textStyles={styles.lastSeen} values={{ number: time }}>
        {isOnline ? 'Online' : status}
      </Translation>
    </>
  );
}

export function PlayerLevel({ level, propStyles }: Cell & { level: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.level, propStyles]}>
      <ImageIcon type="LEVEL" height={vspt(8)} propStyles={styles.levelIcon} />
      <Text style={level < 1000 ? styles.number : styles.longNumber}>{level}</Text>
    </View>
  );
}

export interface TeamDetailsProps {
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
      <ImageIcon type="BALL" height={vspt(6.5)} propStyles={styles.levelIcon} />
      <Text style={isUserTeam ? styles.ownName : styles.stat}>{pointsRatio}</Text>
    </View>
  );
}

export interface TeamStatsProps extends Cell {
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
  const { vspt, hspt, text } = scale;
  const widths = rankingWidths(scale);
  const row = { height: '100%', flexDirection: 'row', alignItems: 'center' } as const;
  const centredRow = { ...row, justifyContent: 'center' } as const;
  return {
    flagCell: {
      height: '100%',
      width: widths.COUNTRY_FLAG_CONTAINER_WIDTH,
      alignItems: 'flex-start',
      justifyContent: 'center',
      paddingLeft: vspt(1),
    },
    flag: { height: vspt(10) },
    points: { ...row, width: widths.PLAYER_GOALS_CONTAINER_WIDTH },
    pointsIcon: { marginLeft: vspt(6), marginRight: hspt(2), marginTop: vspt(1) },
    number: text.h7small,
    longNumber: text.h8,
    player: { ...row, flex: 1, paddingLeft: hspt(4) },
    playerColumn: { flex: 1, marginLeft: hspt(10) },
    nameLine: { flexDirection: 'row', alignItems: 'center', marginRight: hspt(5) },
    tag: { marginLeft: hspt(4) },
    name: { ...text.p8, flexShrink: 1 },
    ownName: { ...text.h8, flexShrink: 1 },
    details: { flexDirection: 'row', alignItems: 'center' },
    live: { marginRight: hspt(4) },
    lastSeen: { ...text.p8small, color: COLORS.LIGHT_BLUE },
    level: { ...centredRow, width: widths.PLAYER_LEVEL_CONTAINER_WIDTH },
    levelIcon: { marginRight: hspt(3) },
    team: { ...row, flex: 1, overflow: 'hidden' },
    onlyLogo: { justifyContent: 'center' },
    logo: { height: '85%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
    teamName: { flex: 1, marginLeft: hspt(5) },
    ratio: { ...centredRow, width: widths.TEAM_POINTS_RATIO_CONTAINER_WIDTH },
    stats: { ...centredRow, width: widths.TEAM_STATS_CONTAINER_WIDTH },
    stat: { ...text.p8, color: COLORS.LIGHT_BLUE },
  };
});
