import type { PictureName } from '../../core';

/**
 * Lottie (Bodymovin) documents, built in code. The functions below create the parts that every document repeats. Pictures are
 * given by name and resolved when the document is shown.
 */
export interface LottieDocument {
  v: string;
  nm: string;
  fr: number;
  /** First frame, and the frame after the last. */
  ip: number;
  op: number;
  w: number;
  h: number;
  ddd: 0;
  assets: LottieAsset[];
  layers: LottieLayer[];
  markers: [];
}

export interface LottieAsset {
  id: string;
  w: number;
  h: number;
  u: string;
  /** The picture's name; its URL once the document is prepared. */
  p: string;
  /** 1: `p` is a URL or contains the picture. */
  e: 0 | 1;
}

export type Vector = readonly number[];

interface Handle {
  x: number[];
  y: number[];
}

export interface Keyframe {
  t: number;
  s: Vector;
  i?: Handle;
  o?: Handle;
  /** For a curved path: the tangents leaving this key and arriving at the next one. */
  to?: Vector;
  ti?: Vector;
  h?: 1;
}

export type Property = { a: 0; k: number | Vector } | { a: 1; k: Keyframe[] };

/** The time curve between two keys: the Bezier handles of the first and of the second. */
export type Easing = readonly [outX: number, outY: number, inX: number, inY: number];

export const linear: Easing = [0.167, 0.167, 0.833, 0.833];
export const easeInOut: Easing = [0.333, 0, 0.667, 1];
export const easeIn: Easing = [0.333, 0, 0.833, 0.833];
export const easeOut: Easing = [0.167, 0.167, 0.667, 1];

/** The frame, its value, and the transition to the next key. */
export type Key = readonly [
  frame: number,
  value: number | Vector,
  easing?: Easing | 'hold',
  path?: { to: Vector; ti: Vector },
];

/** A fixed value, or one that is animated by keys. */
export type Value = number | Vector | { keys: readonly Key[] };

export const keys = (...frames: readonly Key[]): Value => ({ keys: frames });

/** A scale that keeps the proportions, in percent; a `side` of -1 mirrors. */
export const even = (percent: number, side = 1): Vector => [side * percent, percent, 100];

const vector = (value: number | Vector): Vector => (typeof value === 'number' ? [value] : value);

const isMoving = (value: Value): value is { keys: readonly Key[] } =>
  typeof value === 'object' && 'keys' in value && !Array.isArray(value);

const property = (value: Value): Property => {
  if (!isMoving(value)) return { a: 0, k: value };
  const last = value.keys.length - 1;
  return {
    a: 1,
    k: value.keys.map(([t, at, easing = linear, path], index) => {
      const s = vector(at);
      if (index === last) return { t, s };
      if (easing === 'hold') return { t, s, h: 1 };
      const [outX, outY, inX, inY] = easing;
      // A position has one time curve for all its axes, other values one for each.
      const each = (number: number) => (path ? [number] : s.map(() => number));
      return { t, s, o: { x: each(outX), y: each(outY) }, i: { x: each(inX), y: each(inY) }, ...path };
    }),
  };
};

interface Transform {
  /** Percent. */
  opacity?: Value;
  /** Degrees, clockwise. */
  rotation?: Value;
  /** The position of the layer's anchor. */
  position?: Value;
  /** The point around which the layer turns and grows; by default an image's centre. */
  anchor?: Value;
  /** Percent of each axis. */
  scale?: Value;
}

const transform = ({
  opacity = 100,
  rotation = 0,
  position = [0, 0, 0],
  anchor = [0, 0, 0],
  scale = [100, 100, 100],
}: Transform) => ({
  o: property(opacity),
  r: property(rotation),
  p: property(position),
  a: property(anchor),
  s: property(scale),
});

export interface LottieLayer {
  ddd: 0;
  ind: number;
  ty: 2 | 3 | 4;
  nm: string;
  sr: 1;
  ks: ReturnType<typeof transform>;
  ao: 0;
  ip: number;
  op: number;
  st: number;
  bm: number;
  parent?: number;
  /** 1: a matte, which is not drawn itself but cuts the next layer. */
  td?: 1;
  /** 1: only drawn where the layer above is opaque; 2: only where it is not. */
  tt?: 1 | 2;
  refId?: string;
  shapes?: Shape[];
}

interface LayerOptions extends Transform {
  name?: string;
  /** The frames in which the layer exists; by default the whole document. */
  from?: number;
  to?: number;
  parent?: number;
  /** Cuts the layer below it and is not drawn itself. */
  isMatte?: boolean;
  matted?: 'inside' | 'outside';
}

/** A layer without its number and the document's frames, which are added later. */
export interface LayerDraft extends LayerOptions {
  image?: { id?: string; picture: string; size: readonly [width: number, height: number] } | null;
  shapes?: Shape[];
}

type Box = readonly [width: number, height: number];

/** With `picture` null the layer keeps its number but draws nothing. */
export const imageLayer = (
  picture: PictureName | null,
  size: Box,
  options: LayerOptions & { id?: string } = {},
): LayerDraft => ({
  anchor: [size[0] / 2, size[1] / 2, 0],
  ...options,
  image: picture && { picture, size, id: options.id },
});

/** The parent of other layers; it draws nothing itself. */
export const emptyLayer = (options: LayerOptions = {}): LayerDraft => options;

export const shapeLayer = (shapes: Shape[], options: LayerOptions = {}): LayerDraft => ({ ...options, shapes });

export type Shape = { ty: string } & Record<string, unknown>;

/** Red, green, blue from 0 to 255. */
export type Colour = readonly [red: number, green: number, blue: number];

const colour = (rgb: Colour) => [...rgb.map((part) => part / 255), 1];

export const rectangle = (size: Value, position: Value = [0, 0], radius: Value = 0): Shape => ({
  ty: 'rc',
  d: 1,
  s: property(size),
  p: property(position),
  r: property(radius),
});

export const fill = (rgb: Colour, opacity: Value = 100): Shape => ({
  ty: 'fl',
  c: { a: 0, k: colour(rgb) },
  o: property(opacity),
  r: 1,
});

/** Outlines first, then their fill. */
export const group = (items: Shape[], placed: Transform = {}): Shape => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...transform(placed) }],
});

interface DocumentOptions {
  name: string;
  size: Box;
  /** First frame and the frame after the last. */
  frames: readonly [first: number, end: number];
  rate?: number;
  version?: string;
  /** Top first. */
  layers: readonly LayerDraft[];
}

const MATTES = { inside: 1, outside: 2 } as const;

export const lottieDocument = ({
  name,
  size,
  frames,
  rate = 30,
  version = '5.7.14',
  layers,
}: DocumentOptions): LottieDocument => {
  const [ip, op] = frames;
  const assets: LottieAsset[] = [];

  const assetId = ({ id, picture, size: [w, h] }: NonNullable<LayerDraft['image']>) => {
    const known = assets.find(
      (asset) => asset.p === picture && asset.w === w && asset.h === h && (!id || asset.id === id),
    );
    if (known) return known.id;
    const asset: LottieAsset = { id: id ?? `image_${assets.length}`, w, h, u: '', p: picture, e: 0 };
    assets.push(asset);
    return asset.id;
  };

  const content = ({ image, shapes }: LayerDraft): Pick<LottieLayer, 'ty' | 'refId' | 'shapes'> => {
    if (image) return { ty: 2, refId: assetId(image) };
    if (shapes) return { ty: 4, shapes };
    return { ty: 3 };
  };

  const numbered = layers.map((draft, index): LottieLayer => ({
    ddd: 0,
    ind: index + 1,
    nm: draft.name ?? draft.image?.picture ?? '',
    sr: 1,
    ks: transform(draft),
    ao: 0,
    ip: draft.from ?? ip,
    op: draft.to ?? op,
    st: 0,
    bm: 0,
    ...content(draft),
    ...(draft.parent && { parent: draft.parent }),
    ...(draft.isMatte && { td: 1 }),
    ...(draft.matted && { tt: MATTES[draft.matted] }),
  }));

  return {
    v: version,
    nm: name,
    fr: rate,
    ip,
    op,
    w: size[0],
    h: size[1],
    ddd: 0,
    assets,
    layers: numbered,
    markers: [],
  };
};
