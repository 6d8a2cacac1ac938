import type { Ref } from 'react';
import { type ImageProps, StyleSheet, View } from 'react-native';
import { addressOf } from './pictureUri';

interface PictureImageProps extends Pick<
  ImageProps,
  'source' | 'style' | 'resizeMode' | 'onLayout' | 'accessibilityLabel'
> {
  ref?: Ref<View>;
}

const FITS: Partial<Record<string, 'contain' | 'cover' | 'fill'>> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
};

/** The library's own image asks for each picture three times, which a screen full of them feels. */
export function PictureImage({ source, style, resizeMode, accessibilityLabel = '', ...props }: PictureImageProps) {
  const { resizeMode: styled, tintColor: _, overflow = 'hidden', ...box } = StyleSheet.flatten(style) ?? {};
  const src = source && addressOf(source);
  return (
    <View style={[box, { overflow }]} {...props}>
      {src && (
        <img
          src={src}
          alt={accessibilityLabel}
          draggable={false}
          decoding="async"
          style={{ ...whole, objectFit: FITS[resizeMode ?? styled ?? 'cover'] }}
        />
      )}
    </View>
  );
}

const whole = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' } as const;
