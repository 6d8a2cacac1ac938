import type { StyleProp, ViewStyle } from 'react-native';
import { useScale } from '../../core';
import { Picture, thumbSlop, Touchable } from '../../ui';

interface SettingsButtonLayoutProps {
  onPress: () => void;
  propStyles?: StyleProp<ViewStyle>;
}

/** The gear that opens a profile's settings. */
export function SettingsButtonLayout({ onPress, propStyles }: SettingsButtonLayoutProps) {
  const { vspt } = useScale();
  const size = { width: vspt(14), height: vspt(14) };
  return (
    <Touchable label="Settings" onPress={onPress} hitSlop={thumbSlop(size)} style={propStyles}>
      <Picture name="btn_settings" style={size} />
    </Touchable>
  );
}
