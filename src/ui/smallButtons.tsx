import type { StyleProp, ViewStyle } from 'react-native';
import { useScale } from '../core';
import { Button } from './Button';
import { hairline } from './hairline';
import { EditIcon, ImageIcon } from './icons';
import { thumbSlop } from './thumbSlop';
import { Touchable } from './Touchable';

interface EditButtonProps {
  onPress?: () => unknown;
  /** Only changes the colour; presses still count. */
  isDisabled?: boolean;
  /** For screen readers, translated: what is edited. */
  label?: string;
  propStyles?: StyleProp<ViewStyle>;
}

export function EditButton({ onPress, isDisabled = false, label = 'Edit', propStyles }: EditButtonProps) {
  const { vspt } = useScale();
  return (
    <Button
      label={label}
      onPress={onPress}
      color={isDisabled ? 'disabled' : 'orange'}
      borderRadius="normal"
      borderBottomWidth={4 * hairline}
      propStyles={[{ width: vspt(18), height: vspt(17) }, propStyles]}
    >
      <EditIcon propStyles={{ height: vspt(13) }} />
    </Button>
  );
}

export function InfoButton({ onPress, propStyles }: { onPress?: () => unknown; propStyles?: StyleProp<ViewStyle> }) {
  const { vspt } = useScale();
  const height = vspt(11);
  return (
    <Touchable
      label="Info"
      activeOpacity={0.6}
      onPress={onPress}
      hitSlop={thumbSlop({ width: height, height })}
      style={propStyles}
    >
      <ImageIcon type="INFO" height={height} />
    </Touchable>
  );
}
