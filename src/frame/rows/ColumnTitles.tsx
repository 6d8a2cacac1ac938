import { View } from 'react-native';
import { createStyles } from '../../core';
import { ListHeaderBackground, paleText, Translation } from '../../ui';
import { ROW_INSET } from './widths';

interface ColumnTitlesProps {
  /** Each is as wide as its cells; one without a width takes the room that the others leave. */
  columns: readonly (readonly [title: string, width?: number])[];
  /** The rows reach to the list's edge. */
  isFlush?: boolean;
}

/** The titles over the columns of a list. */
export function ColumnTitles({ columns, isFlush = false }: ColumnTitlesProps) {
  const styles = useStyles();
  return (
    <ListHeaderBackground propStyles={[styles.titles, isFlush && styles.flush]}>
      {columns.map(([title, width], index) => (
        <View key={index} style={width === undefined ? styles.widest : [styles.cell, { width }]}>
          {title !== '' && (
            <Translation textStyles={styles.title} numberOfLines={1} adjustsFontSizeToFit>
              {title}
            </Translation>
          )}
        </View>
      ))}
    </ListHeaderBackground>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  titles: { alignItems: 'center', paddingRight: hspt(ROW_INSET) },
  flush: { paddingRight: 0 },
  cell: { alignItems: 'center' },
  widest: { flex: 1, alignItems: 'flex-start', paddingLeft: hspt(4) },
  title: { ...text.p8, ...paleText },
}));
