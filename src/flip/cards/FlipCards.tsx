import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { type PictureName, useAppSelector, useIsLuckyCardSeason } from '../../core';
import { type LottieHandle, Picture, preloadPictures } from '../../ui';
import type { FlipCycle } from '../cycle/FlipCycle';
import type { FlipTable } from '../cycle/FlipTable';
import { useIsSpinning } from '../cycle/spin';
import { CARD_TYPES } from '../../protocol';
import { CARD_BACKGROUND_IMAGES, CARD_IMAGES, JACKPOT_IMAGES } from './cardImages';
import { cardsAnimation, generateCardsAssets, generateOutcomesAssets, outcomesAnimation } from './cardsAnimation';
import { CardsLayoutClass } from './CardsLayoutClass';
import { CARDS_ANIMATION_CONFIG, dealTypeOf } from './deals';
import { LottieViewWrappper } from './LottieViewWrappper';

export interface FlipCardsProps {
  cycle: FlipCycle;
  /** Pictures that replace the usual faces. */
  faces?: typeof CARD_IMAGES;
  jackpots?: typeof JACKPOT_IMAGES;
  back?: PictureName;
  empty?: PictureName;
}

/** The card that decides the jackpot's picture: in the lucky season clovers are wild cards. */
const jackpotCard = (cards: readonly number[], isLuckySeason: boolean) =>
  isLuckySeason && new Set(cards).size > 1 ? cards.find((card) => card !== CARD_TYPES.CLOVER) : cards[0];

/** The cards shrink back while the flip's answer is awaited. */
function Crouch({ table, children }: { table: FlipTable; children: ReactNode }) {
  const isAwaited = useIsSpinning(table.raceId);
  return (
    <Animated.View
      style={[crouching, { transform: [{ scale: isAwaited ? 0.965 : 1 }] }]}
      onLayout={({ nativeEvent: { layout } }) => {
        CardsLayoutClass.setHeight(layout.height);
        CardsLayoutClass.setWidth(layout.width);
      }}
    >
      {children}
    </Animated.View>
  );
}

/** The three cards of a table: they open with the answer and close after the outcome. */
export function FlipCards({
  cycle: { table },
  faces = CARD_IMAGES,
  jackpots = JACKPOT_IMAGES,
  back = CARD_BACKGROUND_IMAGES[2],
  empty = CARD_BACKGROUND_IMAGES[1],
}: FlipCardsProps) {
  const cards = useAppSelector((state) => table.read(state).outcomeCards);
  const step = useAppSelector((state) => table.read(state).flipAnimationStep);
  const isLuckySeason = useIsLuckyCardSeason();
  const backs = useRef<LottieHandle>(null);
  const fronts = useRef<LottieHandle>(null);
  const deal = useRef(CARDS_ANIMATION_CONFIG[1]);

  // A lucky pick has been made whose card has not landed yet.
  const isComing = useAppSelector((state) => !!table.read(state).outcomeInfo?.picked);
  const jackpot = isComing ? undefined : jackpotCard(cards, isLuckySeason);
  const cardsDocument = { ...cardsAnimation, assets: generateCardsAssets(back, empty) };
  const outcomesDocument = {
    ...outcomesAnimation,
    assets: generateOutcomesAssets(
      cards.flatMap((card) => faces[card] ?? []),
      (jackpot && jackpots[jackpot]) || '',
    ),
  };

  const preload = useEffectEvent(() => preloadPictures([faces, jackpots].flatMap((table) => Object.values(table))));
  useEffect(() => void preload(), []);

  const follow = useEffectEvent((reached: number) => {
    if (reached === 1) deal.current = CARDS_ANIMATION_CONFIG[dealTypeOf(cards, isLuckySeason)];
    if (reached !== 1 && reached !== 3) return;
    const frames = deal.current[reached === 1 ? 'start' : 'end'];
    backs.current?.play(...frames);
    fronts.current?.play(...frames);
  });
  useEffect(() => follow(step), [step]);

  return (
    <>
      <Picture name="card_trays" resizeMode="contain" style={fixed.trays} />
      <Crouch table={table}>
        <LottieViewWrappper animationRef={backs} animation={cardsDocument} />
        <LottieViewWrappper animationRef={fronts} animation={outcomesDocument} isOutcomesAnimation />
      </Crouch>
    </>
  );
}

const fixed = StyleSheet.create({ trays: { position: 'absolute', width: '100%', height: '100%' } });

const crouching = {
  width: '100%',
  height: '100%',
  transitionProperty: 'transform',
  transitionDuration: 120,
} as const;
