import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LottieDocument, type LottieLayer, pictureUri } from '../../ui';
import type { FlightProps } from './Flight';
import { sampleLayer } from './sampleLayer';

const px = (number: number) => `${number}px`;

const drawLayer = (layer: LottieLayer, { assets }: LottieDocument, scale: number) => {
  const asset = assets.find(({ id }) => id === layer.refId);
  const [x = 0, y = 0] = layer.ks.a.a === 0 && typeof layer.ks.a.k === 'object' ? layer.ks.a.k : [];
  const image = new Image();
  image.src = (asset && pictureUri(asset.p)) ?? '';
  image.alt = '';
  Object.assign(image.style, {
    position: 'absolute',
    left: px(-x * scale),
    top: px(-y * scale),
    width: px((asset?.w ?? 0) * scale),
    height: px((asset?.h ?? 0) * scale),
    transformOrigin: `${px(x * scale)} ${px(y * scale)}`,
  });
  return image;
};

/** The same flight, moved by the browser itself: it stays smooth while the game draws new numbers and screens. */
export function Flight({ document, onEnd }: FlightProps) {
  const sky = useRef<View>(null);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const container: unknown = sky.current;
    if (!(container instanceof HTMLElement)) return;
    const scale = container.clientWidth / document.w;
    const duration = ((document.op - document.ip) / document.fr) * 1000;
    // The first layer lies on top.
    const motions = document.layers.toReversed().map((layer) => {
      const image = drawLayer(layer, document, scale);
      container.append(image);
      return image.animate(sampleLayer(layer, document, scale), { duration, fill: 'both' });
    });
    void Promise.all(motions.map(({ finished }) => finished)).then(
      () => end(),
      () => undefined,
    );
    return () => {
      motions.forEach((motion) => motion.cancel());
      container.replaceChildren();
    };
  }, [document]);

  return <View ref={sky} style={StyleSheet.absoluteFill} />;
}
