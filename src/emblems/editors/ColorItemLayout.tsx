import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { Picture, Touchable } from '../../ui';
import { Overlay } from '../Overlay';
import { SELECTION_BLUE } from './OptionItemContainer';

interface ColorItemLayoutProps {
  color?: string;
  /** Translated. */
  label?: string;
  isSelected: boolean;
  onPress: () => unknown;
}

export function ColorItemLayout({ color, label, isSelected, onPress }: ColorItemLayoutProps) {
  const styles = useStyles();
  return (
    <Touchable
      label={label}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      aria-checked={isSelected}
      activeOpacity={0.9}
      onPress={onPress}
      hitSlop={{ top: 8, bottom: 8 }}
      style={[styles.swatch, isSelected && styles.selected]}
    >
      <View style={[styles.paint, { backgroundColor: color }]}>
        <View style={fixed.light}>
          <Overlay name="mask_color" />
        </View>
        {isSelected && <Picture name="icon_check_green" resizeMode="contain" style={fixed.check} />}
      </View>
    </Touchable>
  );
}

const fixed = StyleSheet.create({
  light: { position: 'absolute', top: 0, bottom: 0, left: '6%', width: '88%' },
  check: { height: '50%', aspectRatio: 1 },
});

const useStyles = createStyles(({ vspt }) => ({
  swatch: { flex: 1, aspectRatio: 1, padding: vspt(1), borderRadius: vspt(1.5) },
  selected: { backgroundColor: SELECTION_BLUE },
  paint: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: vspt(1), overflow: 'hidden' },
}));
