import { View } from 'react-native';
import { createStyles } from '../../core';
import { paleText, Translation } from '../../ui';
import type { Cell } from './widths';

/** The title of a list's column, as wide as its cells. */
export function ColumnTitle({ propStyles, children }: Cell & { children: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.cell, propStyles]}>
      <Translation textStyles={styles.title} numberOfLines={1} adjustsFontSizeToFit>
        {children}
      </Translation>
    </View>
  );
}

const useStyles = createStyles(({ text }) => ({
  cell: { alignItems: 'center' },
  title: { ...text.p8, ...paleText },
}));
