/*
 * Provides the striped rows and the frame that both info tabs build their tables from. A row
 * stacks a title on a text and leaves room for a node on either side; the tabs choose the stripes,
 * and the box only frames its children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { hairline, Translation } from '../../ui';

/**
 * A style object, so that it can be spread into the row title and also passed as `tagStyles`.
 */
export const ORANGE = { color: 'rgb(255, 136, 57)' } as const;

interface InfoRowProps {
  title: string;
  /**
   * Limited to two lines; the font may shrink to fit them.
   */
  info: string;
  /** Set for every second row. */
  isHighlighted: boolean;
  /**
   * Stands before the words and `end` after them; the words take the width that is left.
   */
  start?: ReactNode;
  end?: ReactNode;
}

export function InfoRow({ title, info, isHighlighted, start, end }: InfoRowProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, isHighlighted && styles.highlight]}>
      {start}
      <View style={styles.words}>
        <Translation textStyles={styles.title}>{title}</Translation>
        <Translation textStyles={styles.info} numberOfLines={2} adjustsFontSizeToFit>
          {info}
        </Translation>
      </View>
      {end}
    </View>
  );
}

/** The framed dark box around the rows. */
export function InfoBox({ children }: { children: ReactNode }) {
  return <View style={useStyles().box}>{children}</View>;
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  box: {
    margin: hspt(6),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: vspt(20), paddingHorizontal: hspt(16) },
  highlight: { backgroundColor: 'rgba(101, 48, 0, 0.35)' },
  words: { flex: 1, alignItems: 'flex-start', paddingVertical: vspt(2) },
  title: { ...text.h8, ...ORANGE },
  info: { ...text.p8, textAlign: 'left' },
}));
