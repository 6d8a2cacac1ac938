import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../core';
import { LinearGradient } from './LinearGradient';
import { hairline } from './hairline';
import { Layered } from './Layered';
import { Picture } from './Picture';
import { SteelLight } from './SteelLight';

const ALONG = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** Marks the player's own row in a list, over the row's ground. */
export function RowHighlight({ isStrong = false }: { isStrong?: boolean }) {
  return (
    <LinearGradient
      colors={['rgba(210, 201, 228, 0.22)', 'rgba(187, 193, 224, 0.87)', 'rgba(210, 201, 228, 0.22)']}
      {...ALONG}
      style={[fixed.highlight, isStrong && fixed.strong]}
    />
  );
}

/** Marks the places of a ranking that win or qualify, over the row's ground. */
export function WinnersLight() {
  return (
    <LinearGradient
      colors={['rgba(20, 112, 49, 0.7)', 'rgba(20, 112, 49, 0.35)', 'rgba(20, 112, 49, 0)']}
      locations={[0, 0.2, 0.48]}
      {...ALONG}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** The frame of a text input or of a dropdown's header. */
export function InputBackground({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.input}>
      <Layered edges={INPUT_EDGES} face={INPUT_FACE} faceStyle={fixed.inputContent}>
        {children}
      </Layered>
    </View>
  );
}

const INPUT_EDGES = [{ color: 'rgb(128, 145, 167)', style: { paddingBottom: hairline } }];

const INPUT_FACE = {
  colors: ['rgb(32, 33, 41)', 'rgb(50, 51, 61)', 'rgb(67, 68, 80)'],
  locations: [0, 0.53, 0.99],
} as const;

/** Vertical design units. */
export const LIST_HEADER_HEIGHT = 11;

interface ListHeaderBackgroundProps {
  children?: ReactNode;
  hasTopRadius?: boolean;
  /** Holds the title of a section, not those of columns. */
  isTitle?: boolean;
  propStyles?: StyleProp<ViewStyle>;
}

export function ListHeaderBackground({
  children,
  hasTopRadius = false,
  isTitle = false,
  propStyles,
}: ListHeaderBackgroundProps) {
  const styles = useStyles();
  return (
    <View style={[styles.header, hasTopRadius && styles.topRadius]}>
      <LinearGradient
        {...COMMON_GRADIENT_COLORS}
        style={[fixed.headerContent, hasTopRadius && styles.topRadius, propStyles]}
      >
        <SteelLight />
        {isTitle && <Picture name="modal_header_plate" resizeMode="stretch" style={StyleSheet.absoluteFill} />}
        {children}
      </LinearGradient>
    </View>
  );
}

const fixed = StyleSheet.create({
  highlight: {
    ...StyleSheet.absoluteFill,
    opacity: 0.56,
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
  },
  strong: { opacity: 1 },
  inputContent: { justifyContent: 'center' },
  headerContent: {
    flex: 1,
    flexDirection: 'row',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
  },
});

const useStyles = createStyles(({ vspt }) => ({
  input: { flexGrow: 1, width: '100%', height: vspt(18), borderRadius: vspt(2), overflow: 'hidden' },
  header: {
    width: '100%',
    height: vspt(LIST_HEADER_HEIGHT),
    backgroundColor: 'rgba(172, 172, 172, 0.25)',
    borderWidth: hairline,
    borderColor: 'black',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.35)',
  },
  topRadius: { borderTopLeftRadius: vspt(2.5), borderTopRightRadius: vspt(2.5) },
}));
