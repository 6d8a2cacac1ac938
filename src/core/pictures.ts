import { pictureFiles, pictureRatios } from '../../assets/pictures';

export type PictureName = keyof typeof pictureRatios;

export const isPictureName = (name: string): name is PictureName => Object.hasOwn(pictureRatios, name);

const files: Partial<Record<string, number>> = pictureFiles;
const ratios: Partial<Record<string, number>> = pictureRatios;

/** The packaged picture of this bare name; undefined for a name that has none, such as an address. */
export const pictureSource = (name: string) => files[name];

/** Width by height. */
export const pictureRatio = (name: string) => ratios[name] ?? 1;
