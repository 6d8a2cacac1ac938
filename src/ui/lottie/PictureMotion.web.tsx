import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { pictureUri } from '../pictureUri';
import type { LottieDocument, LottieLayer } from './document';
import { anchorOf, type Sample, sampleLayer } from './sampleLayer';
import type { LottieProps } from './types';
import { useIsResting } from './useIsResting';

/** A picture that grows from size 0 would first appear as a blurred square, so it starts at this size. */
const SMALLEST = 0.25;
const grownFrom = (sample: Sample): Sample =>
  sample.scaleX === 0 && sample.scaleY === 0 ? { ...sample, scaleX: SMALLEST, scaleY: SMALLEST, opacity: 0 } : sample;

const styleOf = (sample: Sample) => {
  const { x, y, rotation, scaleX, scaleY, opacity } = grownFrom(sample);
  return {
    opacity,
    transform: `translate(${x.toFixed(2)}px, ${y.toFixed(2)}px) rotate(${rotation.toFixed(2)}deg) scale(${scaleX.toFixed(4)}, ${scaleY.toFixed(4)})`,
  };
};

/** Invisible differences: points, degrees, and shares of size and opacity. */
const TOLERANCE: Sample = { x: 0.5, y: 0.5, rotation: 0.2, scaleX: 0.004, scaleY: 0.004, opacity: 0.01 };
const VALUES = Object.keys(TOLERANCE) as (keyof Sample)[];

/** Whether the picture can be animated straight from one frame to the other without a visible difference. */
const isStraight = (samples: readonly Sample[], from: number, to: number) => {
  const [start, end] = [samples[from], samples[to]];
  if (!start || !end) return false;
  return samples.slice(from + 1, to).every((sample, index) => {
    const share = (index + 1) / (to - from);
    return VALUES.every(
      (key) => Math.abs(start[key] + (end[key] - start[key]) * share - sample[key]) <= TOLERANCE[key],
    );
  });
};

/** The fewest keyframes that are enough; undefined for a picture that does not move or is invisible. */
const keyframesOf = (all: readonly Sample[], first: number, last: number): Keyframe[] | undefined => {
  const samples = all.slice(first, last + 1);
  const end = samples.length - 1;
  const isResting = samples.every((sample) => VALUES.every((key) => sample[key] === samples[0]?.[key]));
  if (isResting || samples.every(({ opacity }) => opacity === 0)) return undefined;
  const frames = [0];
  for (let from = 0; from < end; from = frames.at(-1) ?? end) {
    let to = from + 1;
    while (to < end && isStraight(samples, from, to + 1)) to++;
    frames.push(to);
  }
  return frames.flatMap((frame) => {
    const [before, sample] = [samples[frame - 1], samples[frame]];
    if (!sample) return [];
    // A change of opacity between 0 and 1 within one frame is a cut, not a fade.
    const isCut = before && Math.abs(sample.opacity - before.opacity) === 1;
    const stages = isCut ? [{ ...sample, opacity: before.opacity }, sample] : [sample];
    return stages.map((stage) => ({ ...styleOf(stage), offset: frame / end }));
  });
};

const px = (number: number) => `${number}px`;

/** Shows the document's pictures as HTML elements in a box of the document's size, and lets the browser animate them. */
class Stage {
  private readonly stage = document.createElement('div');
  private readonly images: HTMLImageElement[];
  private readonly layers: LottieLayer[];
  private readonly samples: Sample[][];
  private readonly motions = new Map<string, Animation[]>();
  private readonly resizes: ResizeObserver;
  private running: Animation[] = [];
  /** Restarts or stops an endless animation when its visibility or size changes. */
  private keepOn?: () => void;
  /** Undefined until the browser has laid it out. */
  isSeen?: boolean;

  constructor(
    private readonly container: HTMLElement,
    private readonly scene: LottieDocument,
    resizeMode: 'contain' | 'cover',
  ) {
    // The first layer lies on top.
    this.layers = scene.layers.toReversed();
    this.images = this.layers.map((layer) => this.place(layer));
    this.samples = this.layers.map((layer) => sampleLayer(layer, scene.op));
    Object.assign(this.stage.style, {
      position: 'absolute',
      left: '50%',
      top: '50%',
      width: px(scene.w),
      height: px(scene.h),
      margin: `${px(-scene.h / 2)} 0 0 ${px(-scene.w / 2)}`,
    });
    this.stage.append(...this.images.map((image, index) => (this.layers[index]?.td ? this.cut(image) : image)));
    container.append(this.stage);
    const fit = resizeMode === 'cover' ? Math.max : Math.min;
    this.resizes = new ResizeObserver(() => {
      this.isSeen = container.clientWidth > 0;
      if (this.isSeen) {
        const scale = fit(container.clientWidth / scene.w, container.clientHeight / scene.h);
        // Unlike a transform, `zoom` makes the browser render each picture in its final resolution.
        this.stage.style.zoom = String(scale);
        // Existing animations still have the old size.
        this.motions.clear();
      }
      this.keepOn?.();
    });
    this.resizes.observe(container);
    this.rest(scene.ip);
  }

  private place(layer: LottieLayer) {
    const image = new Image();
    const [x, y] = anchorOf(layer);
    image.alt = '';
    image.decoding = 'sync';
    Object.assign(image.style, {
      position: 'absolute',
      left: px(-x),
      top: px(-y),
      transformOrigin: `${px(x)} ${px(y)}`,
      // Without it, a card that starts edge-on would be rendered as thin as it is then.
      willChange: 'transform, opacity',
    });
    return image;
  }

  /** A matte gives its shape to the picture below it, which is plain white and as large as the stage. */
  private cut(matte: HTMLImageElement) {
    const shape = document.createElement('div');
    Object.assign(shape.style, { position: 'absolute', inset: 0, maskSize: '100% 100%' });
    shape.append(matte);
    return shape;
  }

  private rest(frame: number) {
    this.images.forEach((image, index) => {
      const sample = this.samples[index]?.[frame];
      if (sample) Object.assign(image.style, styleOf(sample));
    });
  }

  /** Animations are reused, since the browser can restart them at once. */
  private motionOf(first: number, last: number) {
    const name = `${first} ${last}`;
    let motion = this.motions.get(name);
    if (!motion) {
      motion = this.images.flatMap((image, index) => {
        const keyframes = keyframesOf(this.samples[index] ?? [], first, last);
        return keyframes ? [new Animation(new KeyframeEffect(image, keyframes))] : [];
      });
      // Without any movement, an empty animation still reports the end.
      if (!motion.length) motion = [new Animation(new KeyframeEffect(this.stage, []))];
      this.motions.set(name, motion);
    }
    return motion;
  }

  show(assets: LottieDocument['assets']) {
    this.images.forEach((image, index) => {
      const asset = assets.find(({ id }) => id === this.layers[index]?.refId);
      const address = asset && pictureUri(asset.p);
      const shape = this.layers[index]?.tt && this.images[index + 1]?.parentElement;
      if (shape) shape.style.maskImage = `url("${address}")`;
      image.hidden = !address || Boolean(shape);
      if (!asset || !address || shape) return;
      if (image.getAttribute('src') !== address) image.src = address;
      image.style.width = px(asset.w);
      image.style.height = px(asset.h);
    });
  }

  private start(first: number, last: number, speed: number, iterations: number) {
    this.running.forEach((motion) => motion.cancel());
    this.rest(last);
    const timing = { duration: ((last - first) / this.scene.fr / speed) * 1000, iterations };
    this.running = this.motionOf(first, last);
    this.running.forEach((motion) => {
      motion.effect?.updateTiming(timing);
      motion.play();
    });
  }

  /** Resolves with true at the end, with false when another play has replaced this one. */
  async play(first: number, last: number, speed: number) {
    this.keepOn = undefined;
    this.start(first, last, speed, 1);
    return Promise.all(this.running.map(({ finished }) => finished)).then(
      () => true,
      () => false,
    );
  }

  /** Pauses while it is invisible: on a hidden screen the browser would still compute every frame. */
  loop(first: number, last: number, speed: number) {
    this.keepOn = () => {
      if (this.isSeen) this.start(first, last, speed, Infinity);
      else this.running.forEach((motion) => motion.cancel());
    };
    this.keepOn();
  }

  stop() {
    this.keepOn = undefined;
    this.running.forEach((motion) => motion.cancel());
  }

  remove() {
    this.resizes.disconnect();
    this.stop();
    this.stage.remove();
  }
}

/**
 * Plays a document that consists of independently moving pictures. The browser animates them itself, and the pictures may change
 * while it plays.
 */
export function PictureMotion({
  document: scene,
  autoPlay = false,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  style,
  onEnd,
  ref,
}: LottieProps) {
  const isResting = useIsResting(loop);
  const box = useRef<View>(null);
  const stage = useRef<Stage>(null);
  /** What is being played. Another document, perhaps for another size of the window, begins it anew, as somebody waits for its end. */
  const running = useRef<readonly [first: number, last: number]>(null);
  const { layers, assets } = scene;

  const play = async (first = scene.ip, last = loop ? scene.op : scene.op - 1) => {
    if (loop) return stage.current?.loop(first, last, speed);
    // Invisible, and nobody waits for the end.
    if (stage.current?.isSeen === false && !onEnd) return;
    const range = [first, last] as const;
    running.current = range;
    if (!(await stage.current?.play(first, last, speed))) return;
    if (running.current === range) running.current = null;
    onEnd?.();
  };
  const begin = useEffectEvent(() => {
    if (autoPlay) void play();
    else if (running.current) void play(...running.current);
  });
  const build = useEffectEvent((container: HTMLElement) => new Stage(container, scene, resizeMode));

  useLayoutEffect(() => {
    const container: unknown = box.current;
    if (!(container instanceof HTMLElement)) return;
    const own = build(container);
    stage.current = own;
    return () => {
      stage.current = null;
      own.remove();
    };
  }, [layers, resizeMode]);

  useLayoutEffect(() => stage.current?.show(assets), [layers, assets, resizeMode]);

  // After the pictures are set: the browser animates an element off the main thread only if it has a picture at the start.
  useLayoutEffect(() => {
    if (isResting) stage.current?.stop();
    else begin();
  }, [layers, resizeMode, autoPlay, isResting]);

  useImperativeHandle(ref, () => ({ play: (first, last) => void play(first, last) }));

  return <View ref={box} aria-hidden style={[style, { pointerEvents: 'none' }]} />;
}
