import type { Ref } from 'react';
import { Image, type ImageProps } from 'react-native';

interface PictureImageProps extends ImageProps {
  ref?: Ref<Image>;
}

const onAndroid = {
  // Otherwise it fades in every icon.
  fadeDuration: 0,
  // With `resizeMethod="resize"` it decodes a half, a third or less of the file, up to a quarter less than the view needs.
  resizeMultiplier: 4 / 3,
};

export function PictureImage(props: PictureImageProps) {
  return <Image {...onAndroid} {...props} />;
}
