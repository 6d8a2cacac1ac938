import type { Ref, SyntheticEvent } from 'react';
import { type ImageProps, StyleSheet, View } from 'react-native';
import { isKept, keepPicture } from './keptPictures';
import { addressOf } from './pictureUri';

interface PictureImageProps extends Pick<
  ImageProps,
  'source' | 'style' | 'resizeMode' | 'onLayout' | 'onLoadEnd' | 'accessibilityLabel'
> {
  ref?: Ref<View>;
}

const FITS: Partial<Record<string, 'contain' | 'cover' | 'fill'>> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
};

type ImageEvent = SyntheticEvent<HTMLImageElement>;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 16_000;
const pauses = new WeakMap<HTMLImageElement, number>();

/** Browsers do not retry a failed picture: this does, with growing pauses. */
const loadAgain = ({ currentTarget: image }: ImageEvent) => {
  const pause = pauses.get(image) ?? FIRST_PAUSE;
  pauses.set(image, Math.min(2 * pause, LONGEST_PAUSE));
  // Hidden meanwhile, or the browser would show its sign for a broken picture.
  image.style.visibility = 'hidden';
  setTimeout(() => image.isConnected && image.setAttribute('src', image.src), pause);
};

const show = ({ currentTarget: image }: ImageEvent) => {
  image.style.visibility = '';
  keepPicture(image);
};

/** Replaces the library's component, which requests each picture three times: too slow for a screen full of them. */
export function PictureImage({
  source,
  style,
  resizeMode,
  onLoadEnd,
  accessibilityLabel = '',
  ...props
}: PictureImageProps) {
  const { resizeMode: styled, tintColor, overflow = 'hidden', ...box } = StyleSheet.flatten(style) ?? {};
  const src = source && addressOf(source);
  return (
    <View style={[box, { overflow }]} {...props}>
      {src && tintColor && <div style={{ ...whole, ...tinted(src), backgroundColor: String(tintColor) }} />}
      {src && !tintColor && (
        <img
          src={src}
          alt={accessibilityLabel}
          draggable={false}
          decoding={isKept(src) ? 'sync' : 'async'}
          onLoad={(event) => {
            show(event);
            onLoadEnd?.();
          }}
          onError={loadAgain}
          style={{ ...whole, objectFit: FITS[resizeMode ?? styled ?? 'cover'] }}
        />
      )}
    </View>
  );
}

/** Fills the picture's shape with the tint, as phones do. */
const tinted = (src: string) => ({ maskImage: `url("${src}")`, maskSize: '100% 100%' });

const whole = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' } as const;
