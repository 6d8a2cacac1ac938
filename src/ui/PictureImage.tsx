import type { Ref } from 'react';
import { Image, type ImageProps } from 'react-native';

interface PictureImageProps extends ImageProps {
  ref?: Ref<Image>;
}

export function PictureImage(props: PictureImageProps) {
  // Otherwise Android fades in every icon.
  return <Image fadeDuration={0} {...props} />;
}
