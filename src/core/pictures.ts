import { pictures } from '../../assets/pictures';

export type PictureName = keyof typeof pictures;

type NameAfter<Family extends string> = {
  [Picture in PictureName]: Picture extends `${Family}_${infer Name}` ? Name : never;
}[PictureName];

/** A lit stage of which there is also the banner. */
export type StageName = NameAfter<'stage'>;

/** A stage on which something is won; its fans are there too. */
export type PrizeStageName = NameAfter<'fans'>;

export const isPictureName = (name: string): name is PictureName => Object.hasOwn(pictures, name);

const known: Partial<Record<string, { source: number; ratio: number }>> = pictures;

/** The packaged picture of this name; undefined for anything else, such as a URL. */
export const pictureSource = (name: string) => known[name]?.source;

/** Width by height. */
export const pictureRatio = (name: string) => known[name]?.ratio ?? 1;
