import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createStyles, findTranslation, useAppSelector } from '../../core';

/** By how much the names must shrink so that every name of the row fits its card. */
export const NameShrink = createContext(1);

/** A name with a space takes two lines: broken where the longer of them is shortest. */
const linesOf = (name: string) => {
  const words = name.split(' ');
  const breaks = words.map((_, index) => [words.slice(0, index).join(' '), words.slice(index).join(' ')]);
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

/** Gives the names of all cards the size that the longest of them needs. */
export function EvenNames({ names, room, children }: EvenNamesProps) {
  const styles = useStyles();
  const { fontSize } = styles.name;
  const lines = useAppSelector(({ lang }) =>
    names.flatMap((name) => linesOf(findTranslation(lang.translations, name) || name)).join('\n'),
  );
  const [measured, setMeasured] = useState({ lines: '', fontSize, width: 0 });
  const isMeasured = measured.lines === lines && measured.fontSize === fontSize;
  return (
    <NameShrink value={Math.min(1, room / measured.width)}>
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
