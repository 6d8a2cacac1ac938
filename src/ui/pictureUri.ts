import { Image, type ImageSourcePropType } from 'react-native';
import { pictureSource } from '../core';
import { flagSource } from './flags';

const ADDRESS = /^(https?|data|file|asset|blob):|^\//;

const isAddress = (name: string) => ADDRESS.test(name);

/** The `source` for a picture's name or URL; undefined for an unknown name. */
export const sourceOf = (name: string): ImageSourcePropType | undefined =>
  isAddress(name) ? { uri: name } : (pictureSource(name) ?? flagSource(name));

export const addressOf = (source: ImageSourcePropType) =>
  // In browsers the bundler provides the URL itself.
  typeof source === 'object' && 'uri' in source ? source.uri : Image.resolveAssetSource(source).uri;

/** The URL of a picture, for `<Image href>` in an SVG. */
export const pictureUri = (name: string): string | undefined => {
  const source = sourceOf(name);
  return source === undefined ? undefined : addressOf(source);
};
