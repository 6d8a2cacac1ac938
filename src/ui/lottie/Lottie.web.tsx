import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { pictureUri } from '../pictureUri';
import { preloadPictures } from '../preloadPictures';
import type { LottieDocument } from './document';
import { prepareDocument } from './prepare';
import type { LottieProps } from './types';
import { useIsResting } from './useIsResting';

const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' } as const;

/** Loads a document's pictures, so that its first play starts at once. */
export const preloadLottie = ({ assets }: LottieDocument) => preloadPictures(assets.map(({ p }) => p));

export function Lottie({
  document,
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
  const player = useRef<Promise<AnimationItem | undefined>>(null);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const container = box.current;
    if (!(container instanceof HTMLElement)) return;
    // Begun before its pictures are there, a gift would open without its lid.
    const loading: Promise<AnimationItem | undefined> = preloadLottie(document).then(() => {
      // Another one may play here by now, and would be removed along with this one.
      if (player.current !== loading) return undefined;
      const item = lottie.loadAnimation({
        container,
        renderer: 'svg',
        loop,
        autoplay: autoPlay,
        // A copy, since Lottie changes the data.
        animationData: structuredClone(prepareDocument(document, pictureUri)),
        rendererSettings: { preserveAspectRatio: FITS[resizeMode] },
      });
      item.addEventListener('complete', end);
      return item;
    });
    player.current = loading;
    return () => {
      player.current = null;
      void loading.then((item) => item?.destroy());
    };
  }, [document, resizeMode, loop, autoPlay]);

  useEffect(() => {
    void player.current?.then((item) => item?.setSpeed(isResting ? 0 : speed));
  }, [document, speed, isResting]);

  useImperativeHandle(ref, () => ({
    play(first = document.ip, last = document.op - 1) {
      void player.current?.then((item) => item?.playSegments([first, Math.min(last + 1, document.op)], true));
    },
  }));

  return <View ref={box} aria-hidden style={[style, { pointerEvents: 'none' }]} />;
}
