import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, useScale, useSpecialSeasonImage } from '../../core';
import { TeamLogo } from '../../emblems';
import { DialogButton } from '../../frame';
import type { Team } from '../../protocol';
import { hardTextShadow, PictureBackground, Translation } from '../../ui';

/** The full-screen background for notices about the player's team. */
export function LockerRoom({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name="bg_locker_room" style={styles.room}>
      {children}
    </PictureBackground>
  );
}

export function LockerRoomTitle({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <View accessibilityRole="header" style={styles.line}>
      <Translation textStyles={styles.title} numberOfLines={1} adjustsFontSizeToFit>
        {children}
      </Translation>
    </View>
  );
}

export function LockerRoomText({ children }: { children: string }) {
  const styles = useStyles();
  return <Translation textStyles={styles.text}>{children}</Translation>;
}

export function TeamName({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.name} numberOfLines={2}>
      {children}
    </Text>
  );
}

interface WreathProps {
  /** Unknown if the server has not named the team that the player has lost. */
  team?: Pick<Team, 'logo'>;
  isBroken?: boolean;
  /** Leaves room for a second one. */
  isSmall?: boolean;
}

/** A club's logo in a wreath, which is broken if the player has lost the team. */
export function Wreath({ team, isBroken = false, isSmall = false }: WreathProps) {
  const styles = useStyles();
  const { vspt, aspectRatioScale } = useScale();
  const size = vspt(isSmall ? 80 : 160) * aspectRatioScale;
  const whole = useSpecialSeasonImage('bg_welcome_team_logo');
  return (
    <PictureBackground
      name={isBroken ? 'bg_kicked_team_logo' : whole}
      resizeMode="contain"
      style={[styles.wreath, { height: size }]}
    >
      {team && <TeamLogo logo={team.logo} propStyles={styles.logo} />}
    </PictureBackground>
  );
}

export function LockerRoomButton({ children, onPress }: { children: string; onPress: () => unknown }) {
  const styles = useStyles();
  return (
    <DialogButton onPress={onPress} propStyles={styles.button}>
      {children}
    </DialogButton>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, notchTop, notchBottom }) => ({
  room: {
    // Shown until the picture is loaded.
    backgroundColor: 'rgb(27, 28, 36)',
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: notchTop + vspt(16),
    paddingBottom: notchBottom + vspt(16),
    paddingHorizontal: hspt(24),
  },
  line: { width: '100%' },
  title: { ...text.h3, ...hardTextShadow },
  text: { ...text.p6, ...hardTextShadow },
  name: { ...text.h5, ...hardTextShadow, marginTop: vspt(4), textAlign: 'center' },
  // Shrinks, since two of them could push the button off the screen.
  wreath: { flexShrink: 1, aspectRatio: 1, alignItems: 'center', justifyContent: 'center', marginVertical: vspt(10) },
  logo: { height: '50%' },
  button: { marginTop: vspt(24) },
}));
