import type { StyleProp, ViewStyle } from 'react-native';
import { IMAGES, useScale } from '../../core';
import { Picture, Touchable } from '../../ui';

export interface SettingsButtonLayoutProps {
  onPress: () => void;
  propStyles?: StyleProp<ViewStyle>;
}

/** The gear that leads to a profile's settings. */
export function SettingsButtonLayout({ onPress, propStyles }: SettingsButtonLayoutProps) {
  const { vspt } = useScale();
  return (
    <Touchable label="Settings" onPress={onPress} style={propStyles}>
      <Picture name={IMAGES.SETTINGS_BTN} style={{ width: vspt(14), height: vspt(14) }} />
    </Touchable>
  );
}
