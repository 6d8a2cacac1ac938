import { Image, type ImageSourcePropType } from 'react-native';
import { pictureSource } from '../core';
import { flagSource } from './flags';

const ADDRESS = /^(https?|data|file|asset|blob):|^\//;

const isAddress = (name: string) => ADDRESS.test(name);

/** What an image view takes for a picture's name or address; undefined for a name that nothing has. */
export const sourceOf = (name: string): ImageSourcePropType | undefined =>
  isAddress(name) ? { uri: name } : (pictureSource(name) ?? flagSource(name));

export const addressOf = (source: ImageSourcePropType) =>
  // The browser's packager hands out the address itself.
  typeof source === 'object' && 'uri' in source ? source.uri : Image.resolveAssetSource(source).uri;

/** The address of a picture for `<Image href>` inside a vector drawing. */
export const pictureUri = (name: string): string | undefined => {
  const source = sourceOf(name);
  return source === undefined ? undefined : addressOf(source);
};
