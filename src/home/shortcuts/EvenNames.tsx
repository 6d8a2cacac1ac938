import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createStyles, findTranslation, useAppSelector } from '../../core';

/** A name can be broken after a space or a hyphen. */
export const wordsOf = (name: string) => name.split(/(?<=[ -])/);

/** By how much the names shrink, so that they all fit their cards. */
export const NameShrink = createContext(1);

/** A single long name shrinks further alone, so that the others stay legible. */
const LEAST = 0.9;

/** A name of several words takes two lines: broken where the longer of them is shortest. */
const linesOf = (name: string) => {
  const words = wordsOf(name);
  const breaks = words.map((_, index) => [words.slice(0, index).join('').trim(), words.slice(index).join('')]);
  const longest = (lines: readonly string[]) => Math.max(...lines.map(({ length }) => length));
  return breaks.reduce((best, lines) => (longest(lines) < longest(best) ? lines : best));
};

interface EvenNamesProps {
  /** Not yet translated. */
  names: readonly string[];
  /** Pixels for a name on its card. */
  room: number;
  children: ReactNode;
}

/** Gives the names of all cards one size, in which they fit. */
export function EvenNames({ names, room, children }: EvenNamesProps) {
  const styles = useStyles();
  const { fontSize } = styles.name;
  const lines = useAppSelector(({ lang }) =>
    names.flatMap((name) => linesOf(findTranslation(lang.translations, name) || name)).join('\n'),
  );
  const [measured, setMeasured] = useState({ lines: '', fontSize, width: 0 });
  const isMeasured = measured.lines === lines && measured.fontSize === fontSize;
  return (
    <NameShrink value={Math.min(1, Math.max(LEAST, room / measured.width))}>
      {children}
      {!isMeasured && (
        <View style={fixed.ruler} aria-hidden>
          <Text
            style={styles.name}
            onLayout={({ nativeEvent }) => setMeasured({ lines, fontSize, width: nativeEvent.layout.width })}
          >
            {lines}
          </Text>
        </View>
      )}
    </NameShrink>
  );
}

const useStyles = createStyles(({ text }) => ({
  name: { ...text.p8, textTransform: 'uppercase' },
}));

const fixed = StyleSheet.create({
  // Wider than any name, so that none is wrapped.
  ruler: { position: 'absolute', left: 0, width: 2000, alignItems: 'flex-start', opacity: 0, pointerEvents: 'none' },
});
