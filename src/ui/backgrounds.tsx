import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../core';
import { LinearGradient } from './LinearGradient';
import { hairline } from './hairline';
import { Layered } from './Layered';
import { Picture } from './Picture';
import { SteelLight } from './SteelLight';

/** The background of the player's own row in a list. */
export function RowHighlight() {
  return (
    <>
      <View style={fixed.own} />
      <LinearGradient
        colors={['rgba(210, 201, 228, 0.22)', 'rgba(187, 193, 224, 0.87)', 'rgba(210, 201, 228, 0.22)']}
        locations={[0, 0.5, 1]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={fixed.highlight}
      />
      <View style={fixed.blade} />
    </>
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
  own: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 62, 172, 0.85)' },
  highlight: {
    ...StyleSheet.absoluteFill,
    opacity: 0.56,
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
  },
  blade: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    zIndex: 1,
    width: 4,
    backgroundColor: 'rgb(255, 196, 62)',
  },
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
