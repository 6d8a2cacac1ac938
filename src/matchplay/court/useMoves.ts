import { useEffect, useEffectEvent, useRef } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { useScale } from '../../core';
import { foldedPlace, placeOfSlot, type Slot } from './places';

const SWING = 12;

interface Standing {
  slot: Slot;
  isFolded: boolean;
  isAwayTeam: boolean;
}

/** Moves a card to its place on the court: it swings past others on the way, and hides behind the supporters' number. */
export const useMoves = ({ slot, isFolded, isAwayTeam }: Standing) => {
  const scale = useScale();
  const outwards = isAwayTeam ? 1 : -1;
  const { x, y } = isFolded ? foldedPlace(scale) : placeOfSlot(slot, scale);
  const target = { x: outwards * x, y, size: isFolded ? 0 : 1 };

  const left = useSharedValue(target.x);
  const top = useSharedValue(target.y);
  const size = useSharedValue(target.size);
  const before = useRef({ slot, isFolded, scale });

  const move = useEffectEvent(() => {
    const former = before.current;
    before.current = { slot, isFolded, scale };
    if (former.scale !== scale) {
      left.set(target.x);
      top.set(target.y);
    } else if (former.isFolded !== isFolded) {
      left.set(withDelay(isFolded ? 150 : 350, withTiming(target.x, { duration: 500 })));
      top.set(withDelay(150, withTiming(target.y, { duration: 700 })));
      size.set(withDelay(150, withTiming(target.size, { duration: 700 })));
    } else if (former.slot !== slot && !isFolded) {
      const aside = target.x + scale.vspt(slot > former.slot ? -SWING : SWING);
      left.set(withSequence(withTiming(aside, { duration: 350 }), withTiming(target.x, { duration: 350 })));
      top.set(withTiming(target.y, { duration: 700 }));
    }
  });
  useEffect(() => move(), [slot, isFolded, scale]);

  return useAnimatedStyle(() => ({
    transform: [{ translateX: left.get() }, { translateY: top.get() }, { scale: Math.min(1, size.get() / 0.4) }],
  }));
};
