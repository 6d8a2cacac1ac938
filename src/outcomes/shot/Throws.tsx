import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { dispatch, MAX_SHIELDS, type PictureName, type ShootingOutcome, useAppSelector, useScale } from '../../core';
import type { Id } from '../../protocol';
import { type LottieDocument, type LottieHandle, PictureMotion, preloadPictures } from '../../ui';
import { toggleIsAnimationFinished } from '../shootingScreen.slice';
import { getRemainingShields, guardedSpot } from './spots';
import { Defender } from './Defender';
import { defenderOf, defenderPictures } from './defenderAnimation';
import { BLOCKED_FRAMES, SCORED_FRAMES, SHOT_SPEED } from './pace';
import { BALL } from './balls';
import { throwAnimation } from './throwAnimation';
import { throwAnimationSpecialSeason } from './throwAnimationSpecialSeason';
import { useSpecialSeasonShootingImages } from './useSpecialSeasonShootingImages';

const throwOf = (outcome: ShootingOutcome | null, direction: number, ball: PictureName, coin: boolean) => {
  const { opponentShields = 0, opponentMaxShields = MAX_SHIELDS } = outcome ?? {};
  const shields = getRemainingShields(outcome, direction, coin);
  if (opponentMaxShields <= MAX_SHIELDS) return throwAnimation(shields, direction || 1, ball);
  const extra = opponentShields > MAX_SHIELDS;
  return throwAnimationSpecialSeason({ ...shields, extra }, direction || 1, ball);
};

/** The opponent stands between the shields and the ball, so both are shown for themselves. */
const showing = (document: LottieDocument, isShown: (picture: string) => boolean): LottieDocument => ({
  ...document,
  assets: document.assets.filter(({ id }) => isShown(id)),
});

export function Throws({ opponentId }: { opponentId?: Id }) {
  const who = defenderOf(opponentId);
  const { vspt } = useScale();
  const direction = useAppSelector(({ shootingScreen }) => shootingScreen.selectedDirection);
  const outcome = useAppSelector(({ shootingScreen }) => shootingScreen.shootingOutcome);
  const isAwaited = useAppSelector(({ common }) => common.pressedDirection > 0);
  const ball = useSpecialSeasonShootingImages('shooting_ball');
  const blocked = useSpecialSeasonShootingImages('shooting_blocked_outcome');
  const [coin] = useState(() => Math.random() < 0.5);
  const ballPlayer = useRef<LottieHandle>(null);
  const shieldsPlayer = useRef<LottieHandle>(null);
  const document = throwOf(outcome, direction, ball, coin);
  const isScored = outcome?.scored === true;

  const preload = useEffectEvent(() =>
    preloadPictures([...document.assets.map(({ p }) => p), ...defenderPictures(who), ...BANNERS, blocked]),
  );
  useEffect(() => void preload(), [outcome]);

  useEffect(() => {
    if (!direction) return;
    const frames = isScored ? SCORED_FRAMES : BLOCKED_FRAMES;
    [ballPlayer, shieldsPlayer].forEach(({ current }) => current?.play(...frames));
  }, [direction, isScored]);

  return (
    <>
      <PictureMotion
        ref={shieldsPlayer}
        document={showing(document, (id) => id !== BALL)}
        speed={SHOT_SPEED}
        style={StyleSheet.absoluteFill}
      />
      <Defender who={who} spot={guardedSpot(isScored, direction, coin)} isThrown={direction > 0} isScored={isScored} />
      <Animated.View style={[StyleSheet.absoluteFill, HANDS, { transform: [{ translateY: isAwaited ? vspt(5) : 0 }] }]}>
        <PictureMotion
          ref={ballPlayer}
          document={showing(document, (id) => id === BALL)}
          speed={SHOT_SPEED}
          style={StyleSheet.absoluteFill}
          onEnd={() => dispatch(toggleIsAnimationFinished(true))}
        />
      </Animated.View>
    </>
  );
}

/** Preloaded, since they appear right after the throw. */
const BANNERS: PictureName[] = ['shooting_scored_outcome', 'shooting_outcome_shadow'];

/** The hands move down while the answer is awaited, and up for the throw. */
const HANDS = { transitionProperty: 'transform', transitionDuration: 150 } as const;
