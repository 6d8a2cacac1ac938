import type { ReactNode, Ref } from 'react';
import {
  type Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { type PictureName, pictureRatio } from '../core';
import type { FlagUri } from './flags';
import { PictureImage } from './PictureImage';
import { sourceOf } from './pictureUri';

export interface PictureProps extends Omit<ImageProps, 'source' | 'style' | 'src'> {
  /** An empty name draws an empty box. */
  name?: PictureName | FlagUri | '';
  /** What the server gave in place of a name: an address, or a packaged picture. */
  address?: string;
  style?: StyleProp<ImageStyle>;
  ref?: Ref<Image>;
}

/** A picture that is given one side takes the other from its proportions, not from the size of its file. */
const boxOf = (name: string, style: StyleProp<ImageStyle>): StyleProp<ImageStyle> => {
  const { width, height, aspectRatio, left, right, top, bottom } = StyleSheet.flatten(style) ?? {};
  const hasWidth = width !== undefined || (left !== undefined && right !== undefined);
  const hasHeight = height !== undefined || (top !== undefined && bottom !== undefined);
  const isOpen = hasWidth !== hasHeight && aspectRatio === undefined;
  return [{ width: 'auto', height: 'auto' }, isOpen && { aspectRatio: pictureRatio(name) }, style];
};

/** While the game is developed it stands in for a missing picture, in its proportions. */
function Plate({ name, style }: { name: string; style: StyleProp<ImageStyle> }) {
  const { tintColor, resizeMode, overflow, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={[fixed.plate, box]}>
      <Text style={fixed.name} numberOfLines={2}>
        {name}
      </Text>
    </View>
  );
}

export function Picture({ name = '', address = name, style, ...props }: PictureProps) {
  const source = sourceOf(address);
  const box = boxOf(address, style);
  if (__DEV__ && !source && address) return <Plate name={address} style={box} />;
  return <PictureImage source={source} style={box} {...props} />;
}

export interface PictureBackgroundProps {
  name: PictureName | '';
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageProps['resizeMode'];
  children?: ReactNode;
}

/** A picture behind its children, covering the whole box unless told otherwise. */
export function PictureBackground({ name, style, imageStyle, resizeMode = 'cover', children }: PictureBackgroundProps) {
  return (
    <View style={style}>
      <Picture name={name} resizeMode={resizeMode} style={[fixed.background, imageStyle]} />
      {children}
    </View>
  );
}

const fixed = StyleSheet.create({
  plate: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: 'rgb(67, 68, 80)' },
  name: { color: 'rgb(172, 172, 172)', fontSize: 7, textAlign: 'center' },
  background: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
