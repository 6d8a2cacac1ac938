import { View } from 'react-native';
import { createStyles, useTranslation } from '../../core';
import { Translation } from '../../ui';
import { emblemColors } from '../logos';
import { ColorItemLayout } from './ColorItemLayout';

const NAMES: Record<number, string> = {
  1: 'Black',
  2: 'Grey',
  3: 'White',
  4: 'Maroon',
  5: 'Red',
  6: 'Orange',
  7: 'Yellow',
  8: 'Dark green',
  9: 'Green',
  10: 'Lime',
  11: 'Navy blue',
  12: 'Blue',
  13: 'Light blue',
  14: 'Purple',
  15: 'Violet',
  16: 'Pink',
};

const keys = Object.keys(emblemColors).map(Number);

interface ColorsRowProps {
  title: string;
  selected: number;
  onSelect: (color: number) => void;
}

/** All colours in one row, with a title. */
export function ColorsRow({ title, selected, onSelect }: ColorsRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.container} accessibilityRole="radiogroup" accessibilityLabel={useTranslation(title)}>
      <Translation textStyles={styles.title}>{title}</Translation>
      <View style={styles.row}>
        {keys.map((key) => (
          <ColorItemLayout
            key={key}
            label={NAMES[key]}
            color={emblemColors[key]}
            isSelected={Number(selected) === key}
            onPress={() => onSelect(key)}
          />
        ))}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  container: { marginTop: vspt(6), paddingHorizontal: hspt(6) },
  title: { ...text.p7small, textAlign: 'left', marginBottom: vspt(2) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
}));
