import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import { sourceOf } from '../pictureUri';

const TYPES: Record<string, string> = { png: 'image/png', webp: 'image/webp', jpg: 'image/jpeg' };

const read = async (picture: string) => {
  const source = sourceOf(picture);
  if (typeof source !== 'number') return undefined;
  const asset = await Asset.fromModule(source).downloadAsync();
  // Android refers to a packaged picture as a resource, which must be copied to a file to be read.
  const file = asset.localUri?.includes(':') ? asset : await copyOf(asset);
  if (!file.localUri) return undefined;
  return `data:${TYPES[asset.type] ?? 'image/png'};base64,${await new File(file.localUri).base64()}`;
};

const copyOf = ({ name, type, hash, uri }: Asset) => new Asset({ name, type, hash, uri }).downloadAsync();

const pictures = new Map<string, Promise<string | undefined>>();

/** On phones, Lottie only shows pictures that are embedded in the document. */
export const pictureData = (picture: string) => {
  let data = pictures.get(picture);
  if (!data) {
    data = read(picture).catch(() => undefined);
    pictures.set(picture, data);
  }
  return data;
};
