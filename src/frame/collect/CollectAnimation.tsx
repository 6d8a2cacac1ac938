import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type AnimatedItem,
  dispatch,
  getScale,
  type PictureName,
  readState,
  removeAnimatedItems,
  useAppSelector,
  useTimeout,
} from '../../core';
import { preloadLottie } from '../../ui';
import { collectAnimation, getItemPosition, glowAnimation, glowPlace, type Screen } from './flightAnimation';
import { Flight } from './Flight';
import { FLIGHTS, pictureOf } from './flights';

/** The size of the layer in which rewards fly. */
const currentScreen = (): Screen => {
  const { viewportWidth: width, screenHeight: height } = getScale();
  return { width, height };
};

const flightOf = ({ type, amount }: AnimatedItem) => {
  const { animatedItems, userAccount } = readState();
  const flight = FLIGHTS[type];
  const picture = pictureOf(type, userAccount.shieldsData.maxShields);
  if (!flight || !picture) return undefined;
  const screen = currentScreen();
  const { triggerItemLayout, [flight.target]: counter } = animatedItems;
  const [start, target] = [getItemPosition(triggerItemLayout, screen), getItemPosition(counter, screen)];
  return {
    document: collectAnimation(start, target, amount, picture, screen),
    glow: glowPlace(triggerItemLayout, screen),
  };
};

function CollectAnimationLayout({ animatedItem }: { animatedItem: AnimatedItem }) {
  // Fixed at the start: a counter that is measured again must not bend the path.
  const [flight] = useState(() => flightOf(animatedItem));
  const removeItem = () => dispatch(removeAnimatedItems(animatedItem.id));

  const skip = useEffectEvent(() => {
    if (!flight) removeItem();
  });
  useEffect(() => skip(), []);

  return (
    flight && (
      <View style={[StyleSheet.absoluteFill, { zIndex: animatedItem.inModal ? 10 : 1, pointerEvents: 'none' }]}>
        <Flight document={glowAnimation} style={[{ position: 'absolute' }, flight.glow]} />
        <Flight document={flight.document} style={StyleSheet.absoluteFill} onEnd={removeItem} />
      </View>
    )
  );
}

/** Leaves the start of the game undisturbed. */
const PRELOAD_DELAY = 3000;

const preloadPictures = () => {
  const pictures = new Set(Object.values(FLIGHTS).flatMap((flight) => flight?.picture ?? []));
  const load = (picture: PictureName) =>
    preloadLottie(collectAnimation([0, 0], [0, 0], 1, picture, { width: 1, height: 1 }));
  return Promise.all([preloadLottie(glowAnimation), ...[...pictures].map(load)]);
};

/** Shows each queued reward flying from the pressed control to its counter. */
export function CollectAnimation() {
  const items = useAppSelector(({ animatedItems }) => animatedItems.items);
  // Rewards that were flying when the game layout was unmounted do not fly again.
  const [former] = useState(items);

  useTimeout(preloadPictures, PRELOAD_DELAY);

  return items
    .filter((item) => !former.includes(item))
    .map((item) => <CollectAnimationLayout key={item.id} animatedItem={item} />);
}
