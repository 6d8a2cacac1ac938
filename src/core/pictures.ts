import { pictures } from '../../assets/pictures';

export type PictureName = keyof typeof pictures;

/** A lit stage of which there is also the banner. */
export type StageName = {
  [Picture in PictureName]: Picture extends `stage_${infer Name}` ? Name : never;
}[PictureName];

export const isPictureName = (name: string): name is PictureName => Object.hasOwn(pictures, name);

const known: Partial<Record<string, { source: number; ratio: number }>> = pictures;

/** The packaged picture of this name; undefined for anything else, such as a URL. */
export const pictureSource = (name: string) => known[name]?.source;

/** Width by height. */
export const pictureRatio = (name: string) => known[name]?.ratio ?? 1;
