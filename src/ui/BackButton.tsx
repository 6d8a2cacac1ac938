import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { createStyles, useScale } from '../core';
import { LinearGradient } from './LinearGradient';
import { hairline } from './hairline';
import { Arrow } from './icons';
import { Touchable } from './Touchable';

const LOOKS = {
  normal: {
    ring: ['rgb(255, 194, 77)', 'rgb(101, 48, 0)'],
    face: ['rgb(243, 105, 6)', 'rgb(208, 90, 8)', 'rgb(173, 74, 9)'],
  },
  disabled: {
    ring: ['rgb(172, 172, 172)', 'rgb(45, 45, 45)'],
    face: ['rgb(119, 119, 119)', 'rgb(94, 94, 94)', 'rgb(69, 69, 69)'],
  },
} as const;

interface BackButtonProps {
  /** Replaces going back one screen. */
  onPress?: () => void;
  /** Only changes the colours; presses still count. */
  isDisabled?: boolean;
  propStyles?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, isDisabled = false, propStyles }: BackButtonProps) {
  const { vspt } = useScale();
  const styles = useStyles();
  const navigation = useNavigation();
  const { width, height } = StyleSheet.flatten(propStyles) ?? {};
  const { ring, face } = LOOKS[isDisabled ? 'disabled' : 'normal'];
  return (
    <Touchable
      label="Back"
      activeOpacity={0.5}
      onPress={onPress ?? (() => navigation.goBack())}
      style={[styles.place, width === undefined && height === undefined && { height: vspt(25) }, propStyles]}
    >
      <LinearGradient colors={ring} style={styles.ring}>
        <LinearGradient colors={face} locations={[0, 0.53, 0.99]} style={styles.face}>
          <Arrow propStyles={styles.arrow} />
        </LinearGradient>
      </LinearGradient>
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  place: { position: 'absolute', top: 0, left: 0, zIndex: 1, padding: vspt(5) },
  ring: {
    width: vspt(13),
    height: vspt(13),
    padding: 2 * hairline,
    borderRadius: vspt(6.5),
    borderWidth: hairline,
    borderColor: 'black',
  },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: vspt(6.5) },
  arrow: { height: vspt(8), marginRight: vspt(1) },
}));
