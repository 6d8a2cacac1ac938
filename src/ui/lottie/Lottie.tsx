import LottieView from 'lottie-react-native';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { LottieDocument } from './document';
import { pictureData } from './pictureData';
import { prepareDocument } from './prepare';
import type { LottieProps } from './types';
import { useIsResting } from './useIsResting';

/** Prepared documents, so that the next play starts at once. */
const sources = new WeakMap<LottieDocument, LottieDocument>();

const prepare = async (document: LottieDocument) => {
  const names = document.assets.filter(({ e }) => !e).map(({ p }) => p);
  const data = new Map(await Promise.all(names.map(async (name) => [name, await pictureData(name)] as const)));
  const source = prepareDocument(document, (name) => data.get(name));
  sources.set(document, source);
  return source;
};

/** Loads a document's pictures, so that its first play starts at once. */
export const preloadLottie = async (document: LottieDocument) => {
  await prepare(document);
};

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
  const [shown, setShown] = useState(() => ({ document, source: sources.get(document) }));
  const isResting = useIsResting(loop);
  const player = useRef<LottieView>(null);
  const waiting = useRef<readonly [number, number]>(null);
  const isReady = shown.source !== undefined && shown.document === document;

  useEffect(() => {
    if (isReady) return;
    let isCurrent = true;
    void prepare(document).then((source) => {
      if (isCurrent) setShown({ document, source });
    });
    return () => {
      isCurrent = false;
    };
  }, [document, isReady]);

  useImperativeHandle(ref, () => ({
    play(first = document.ip, last = document.op - 1) {
      const frames = [Math.floor(first), Math.floor(last)] as const;
      if (isReady) player.current?.play(...frames);
      else waiting.current = frames;
    },
  }));

  useEffect(() => {
    if (!isReady || !waiting.current) return;
    player.current?.play(...waiting.current);
    waiting.current = null;
  }, [isReady]);

  return (
    <View aria-hidden style={[style, { pointerEvents: 'none' }]}>
      {shown.source && (
        <LottieView
          ref={player}
          source={{ ...shown.source }}
          autoPlay={autoPlay}
          loop={loop}
          speed={isResting ? 0 : speed}
          resizeMode={resizeMode}
          style={{ width: '100%', height: '100%' }}
          renderMode="HARDWARE"
          onAnimationFinish={(isCancelled) => {
            if (!isCancelled) onEnd?.();
          }}
          onAnimationFailure={onEnd}
        />
      )}
    </View>
  );
}
