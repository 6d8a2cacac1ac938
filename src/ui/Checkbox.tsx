import type { StyleProp, ViewStyle } from 'react-native';
import { createStyles, useScale } from '../core';
import { BTN_COLORS } from './buttonColors';
import { hairline } from './hairline';
import { CheckIcon } from './icons';
import { Layered } from './Layered';
import { thumbSlop } from './thumbSlop';
import { Touchable } from './Touchable';

interface CheckboxProps {
  isChecked: boolean;
  onPress?: () => unknown;
  /** For screen readers, translated: what is agreed to. */
  label?: string;
  propStyles?: StyleProp<ViewStyle>;
}

const LOOKS = {
  checked: {
    edges: [
      { color: BTN_COLORS.orange.borders.bottom, style: { paddingBottom: hairline } },
      { color: BTN_COLORS.orange.borders.top, style: { paddingTop: hairline } },
    ],
    face: BTN_COLORS.orange.background,
  },
  empty: {
    edges: [{ color: 'rgb(128, 145, 167)', style: { paddingBottom: hairline } }],
    face: { colors: ['rgb(32, 33, 41)', 'rgb(50, 51, 61)', 'rgb(67, 68, 80)'], locations: [0, 0.47, 1] },
  },
} as const;

export function Checkbox({ isChecked, onPress, label, propStyles }: CheckboxProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      label={label}
      onPress={onPress}
      hitSlop={thumbSlop({ width: vspt(12), height: vspt(12) })}
      style={[styles.box, propStyles]}
    >
      <Layered {...LOOKS[isChecked ? 'checked' : 'empty']} faceStyle={styles.face}>
        {isChecked && <CheckIcon propStyles={styles.check} />}
      </Layered>
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  box: {
    width: vspt(12),
    height: vspt(12),
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: 3 * hairline,
    overflow: 'hidden',
  },
  face: { alignItems: 'center', justifyContent: 'center' },
  check: { height: '58%' },
}));
