import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, openTeamProfile, type Scale, useScale } from '../../core';
import { TeamLogo, teamLight, UserAvatar } from '../../emblems';
import type { Logo, TeamRow as Team } from '../../protocol';
import {
  hairline,
  ImageIcon,
  LinearGradient,
  PlayersIcon,
  RowLight,
  softTextShadow,
  SteelFolds,
  SteelLight,
  TakeOverTeamIcon,
  Touchable,
  Translation,
} from '../../ui';

const HEIGHT = 30;
const SPACE = 2;
/** The distance between two rows. Each part is rounded to whole pixels, as in the layout. */
export const teamRowDistance = ({ vspt }: Pick<Scale, 'vspt'>) => vspt(HEIGHT) + 2 * vspt(SPACE);

const SHOWN_FRIENDS = 3;

interface TeamRowBackgroundProps {
  /** Its colours light the row. */
  logo?: Logo;
  onPress: () => unknown;
  children: ReactNode;
}

function TeamRowBackground({ logo, onPress, children }: TeamRowBackgroundProps) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.face}>
        <SteelLight />
        <SteelFolds />
        {logo && <RowLight colour={teamLight(logo)} width="62%" />}
        {children}
      </LinearGradient>
    </Touchable>
  );
}

function TeamFriends({ friends }: Pick<Team, 'friends'>) {
  const styles = useStyles();
  const { vspt } = useScale();
  const others = friends.length - SHOWN_FRIENDS;
  return (
    <View style={styles.friends}>
      {friends.slice(0, SHOWN_FRIENDS).map(({ avatar }, index) => (
        <UserAvatar key={index} avatar={avatar} height={vspt(12)} />
      ))}
      {others > 0 && <Text style={styles.fact}>{`+${others}`}</Text>}
    </View>
  );
}

interface TeamRowProps {
  team: Team;
  /** Without it the team's profile opens. */
  onPress?: () => unknown;
}

/** A team of the list; a press opens it. */
export function TeamRow({ team, onPress }: TeamRowProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { id, name, logo, teamLevel, players, maxPlayers, minRequiredLevel, friends = [] } = team;
  return (
    <TeamRowBackground logo={logo} onPress={onPress ?? (() => openTeamProfile(id))}>
      <View style={styles.logo}>
        <TeamLogo logo={logo} propStyles={{ width: vspt(0.7 * HEIGHT) }} />
      </View>
      <View style={styles.info}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <View style={styles.facts}>
          <View style={styles.cell}>
            <ImageIcon type="LEVEL" height={vspt(6)} />
            <Text style={styles.fact}>{teamLevel}</Text>
          </View>
          <View style={styles.cell}>
            <PlayersIcon propStyles={{ height: vspt(5.5) }} />
            <Text style={styles.fact}>{`${players}/${maxPlayers}`}</Text>
          </View>
          {minRequiredLevel > 0 && (
            <View style={styles.cell}>
              <ImageIcon type="LEVEL_LIMIT" height={vspt(7)} />
              <Text style={styles.fact}>{`${minRequiredLevel}+`}</Text>
            </View>
          )}
          {friends.length > 0 && <TeamFriends friends={friends} />}
        </View>
      </View>
    </TeamRowBackground>
  );
}

/** Offers to found a team. */
export function TakeOverTeamRow({ onPress }: { onPress: () => unknown }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <TeamRowBackground onPress={onPress}>
      <View style={styles.logo}>
        <TakeOverTeamIcon propStyles={{ height: vspt(18) }} />
      </View>
      <Translation textStyles={styles.name}>TAKE OVER A TEAM</Translation>
    </TeamRowBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { width: '100%', height: vspt(HEIGHT), marginVertical: vspt(SPACE) },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(3),
    overflow: 'hidden',
  },
  logo: { width: vspt(0.8 * HEIGHT), marginHorizontal: hspt(6), alignItems: 'center' },
  info: { flex: 1, paddingRight: hspt(10) },
  name: { ...text.h7, ...softTextShadow },
  facts: { flexDirection: 'row', alignItems: 'center', height: vspt(12), gap: hspt(14) },
  cell: { flexDirection: 'row', alignItems: 'center', gap: hspt(4) },
  fact: { ...text.h8, ...softTextShadow },
  friends: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: hspt(2) },
}));
