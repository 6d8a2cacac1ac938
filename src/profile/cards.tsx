import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles } from '../core';
import type { Trophy } from '../protocol';
import { hairline, LinearGradient, ListHeaderBackground, paleText, Picture, SteelLight, Translation } from '../ui';

/** The background of a section in the profiles of players and teams. */
export function ProfileSectionBg({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <LinearGradient
        colors={['rgb(129, 129, 129)', 'rgb(60, 62, 77)']}
        style={[StyleSheet.absoluteFill, styles.frame]}
      />
      <View style={styles.cardContent}>
        <SteelLight />
        {children}
      </View>
    </View>
  );
}

interface ProfileRowBackgroundProps {
  hasBottomRadius?: boolean;
  propStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The wall behind trophies and top results. */
export function ProfileRowBackground({ hasBottomRadius = false, propStyles, children }: ProfileRowBackgroundProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, hasBottomRadius && styles.bottomRadius]}>
      <Picture name="bg_profile_trophies" resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View style={[styles.rowContent, propStyles]}>{children}</View>
    </View>
  );
}

interface TrophyShelfProps extends Pick<ProfileRowBackgroundProps, 'hasBottomRadius'> {
  trophies: readonly Trophy[];
  /** The shelf of a whole career. */
  isCareer?: boolean;
  draw: (trophy: Trophy) => ReactNode;
  /** Behind the last trophy. */
  children?: ReactNode;
}

/** Trophies side by side, without those of competitions that no longer exist. */
export function TrophyShelf({ trophies, hasBottomRadius, isCareer = false, draw, children }: TrophyShelfProps) {
  const styles = useStyles();
  return (
    <ProfileRowBackground hasBottomRadius={hasBottomRadius} propStyles={[styles.shelf, isCareer && styles.career]}>
      {trophies.filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type)).map(draw)}
      {children}
    </ProfileRowBackground>
  );
}

interface SectionTitleProps {
  /** Translated. */
  children: string;
  values?: Record<string, number>;
}

export function SectionTitle({ children, values }: SectionTitleProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="header">
      <ListHeaderBackground hasTopRadius isTitle propStyles={styles.title}>
        <Translation textStyles={styles.titleText} values={values}>
          {children}
        </Translation>
      </ListHeaderBackground>
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  card: { margin: vspt(2), borderRadius: vspt(3), boxShadow: '0 2px 5px rgba(0, 0, 0, 0.5)' },
  frame: { borderRadius: vspt(3) },
  cardContent: {
    margin: 4 * hairline,
    borderRadius: vspt(2.5),
    overflow: 'hidden',
    backgroundColor: 'rgb(27, 28, 36)',
  },
  row: { width: '100%', height: vspt(57), borderWidth: hairline, borderColor: 'black', overflow: 'hidden' },
  bottomRadius: { borderBottomLeftRadius: vspt(2.5), borderBottomRightRadius: vspt(2.5) },
  rowContent: { width: '100%', height: '100%' },
  shelf: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  career: { width: '94%', alignSelf: 'center' },
  title: { alignItems: 'center', justifyContent: 'center' },
  titleText: { ...text.h8, ...paleText },
}));
