import { Text, View } from 'react-native';
import {
  CAPTAIN_ROLE,
  createStyles,
  dispatch,
  MODAL_PICTURE_RATIO,
  numberToStringWithSeparator,
  useAppSelector,
  useScale,
  useTranslation,
} from '../../core';
import { TeamLogo, UserAvatar } from '../../emblems';
import { CaptainTag } from '../../frame';
import { FitText, Flag, hardTextShadow, ImageIcon, ModalGround, softTextShadow } from '../../ui';
import { togglePlayerProfilePlayerSettings, togglePlayerProfileReport } from '../playerProfile.slice';
import { FlagButton } from './FlagButton';
import { SettingsButtonLayout } from './SettingsButtonLayout';

function Team() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { name, logo } = useAppSelector(({ playerProfile }) => playerProfile.team);
  if (!name) return null;
  return (
    <View style={styles.team}>
      <TeamLogo logo={logo} propStyles={{ height: vspt(15) }} />
      <FitText style={styles.teamName}>{name}</FitText>
    </View>
  );
}

function TopContainer() {
  const styles = useStyles();
  const { vspt } = useScale();
  const user = useAppSelector(({ playerProfile }) => playerProfile.user);
  const isOwn = useAppSelector(({ userProfile }) => userProfile.userId === user.id);
  return (
    <View style={styles.top}>
      <View style={isOwn && styles.besideGear}>
        {user.avatar && <UserAvatar avatar={user.avatar} height={vspt(38)} />}
        {isOwn && (
          <SettingsButtonLayout
            onPress={() => dispatch(togglePlayerProfilePlayerSettings(true))}
            propStyles={styles.settings}
          />
        )}
      </View>
      <View style={styles.information}>
        <FlagButton onReport={isOwn ? undefined : () => dispatch(togglePlayerProfileReport(true))}>
          <FitText style={styles.name}>{user.playerUsername}</FitText>
        </FlagButton>
        <Team />
      </View>
    </View>
  );
}

interface StatProps {
  /** What the number means, for screen readers. */
  name: string;
  icon: 'LEVEL' | 'BALL';
  children?: number | string;
}

function Stat({ name, icon, children }: StatProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const spoken = useTranslation(name);
  return (
    <View accessible role="img" aria-label={`${spoken}: ${children}`} style={styles.stat}>
      <ImageIcon type={icon} height={vspt(7)} />
      <Text style={styles.number}>{children}</Text>
    </View>
  );
}

function PlayerStats() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { user, careerPoints, playerRole } = useAppSelector(({ playerProfile }) => playerProfile);
  return (
    <View style={styles.stats}>
      <Stat name="Level" icon="LEVEL">
        {user.level}
      </Stat>
      {!!user.flag && <Flag type={user.flag} propStyles={{ height: vspt(10) }} />}
      <Stat name="Points" icon="BALL">
        {numberToStringWithSeparator(careerPoints)}
      </Stat>
      {playerRole === CAPTAIN_ROLE && <CaptainTag height={8} />}
    </View>
  );
}

/** The player's name, avatar and key figures. The modal's bar covers the picture's upper edge. */
export function PlayerProfileHeader() {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <ModalGround at="top" picture="bg_player_profile_header" />
      <TopContainer />
      <PlayerStats />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  band: {
    width: '100%',
    aspectRatio: MODAL_PICTURE_RATIO,
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
    paddingHorizontal: hspt(23),
  },
  top: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  besideGear: { marginLeft: vspt(8) },
  settings: { position: 'absolute', top: vspt(3), left: -vspt(15) },
  information: { flex: 1, marginLeft: hspt(16), alignItems: 'flex-start' },
  name: { ...text.h5small, ...hardTextShadow, textAlign: 'left' },
  team: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', marginTop: vspt(2) },
  teamName: { ...text.p7, ...softTextShadow, flexShrink: 1, marginLeft: hspt(6), textAlign: 'left' },
  stats: { height: vspt(12), flexDirection: 'row', alignItems: 'center', gap: hspt(16), marginBottom: vspt(2) },
  stat: { flexDirection: 'row', alignItems: 'center', gap: hspt(5) },
  number: { ...text.h7, ...softTextShadow },
}));
