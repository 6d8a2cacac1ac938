import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScale } from '../../core';

interface SvgIconWrapperProps {
  propStyles?: StyleProp<ViewStyle>;
  aspectRatio: number;
  children?: ReactNode;
}

/** The box of a vector icon: ten units high by default, and as wide as its drawing. */
export function SvgIconWrapper({ propStyles, aspectRatio, children }: SvgIconWrapperProps) {
  const { vspt } = useScale();
  const { height = vspt(10) } = StyleSheet.flatten(propStyles) ?? {};
  return (
    <View aria-hidden style={[{ height, aspectRatio }, propStyles]}>
      {children}
    </View>
  );
}
