import type { Ref } from 'react';
import {
  type DimensionValue,
  type Image,
  type ImageStyle,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
} from 'react-native';
import { useScale } from '../../core';
import { Picture } from '../Picture';
import { type Icon, ICONS, type IconName } from './iconTable';

interface ImageIconProps {
  type: IconName | undefined;
  /** Pixels, or a share of the parent such as "75%". */
  height?: number | `${number}%`;
  propStyles?: StyleProp<ImageStyle>;
  /** The icon is part of a text, where Android needs its width in numbers. */
  inText?: boolean;
  iconRef?: Ref<Image>;
  onSetLayout?: (event: LayoutChangeEvent) => void;
}

const widthOf = (height: number | `${number}%`, ratio: number): DimensionValue =>
  typeof height === 'number' ? height * ratio : `${parseFloat(height) * ratio}%`;

const known: Partial<Record<string, Icon>> = ICONS;

/** Renders nothing without a name, or for an unknown one, since names may come from the server. */
export function ImageIcon({ type, height, propStyles, inText = false, iconRef, onSetLayout }: ImageIconProps) {
  const { vspt } = useScale();
  const icon = type && known[type];
  if (!icon) return null;
  const { uri, aspectRatio } = icon;
  const boxHeight = height ?? vspt(10);
  const width = inText && Platform.OS === 'android' ? { width: widthOf(boxHeight, aspectRatio) } : { aspectRatio };
  return (
    <Picture
      ref={iconRef}
      name={uri}
      resizeMode="contain"
      style={[{ height: boxHeight, ...width }, propStyles]}
      onLayout={onSetLayout}
    />
  );
}
