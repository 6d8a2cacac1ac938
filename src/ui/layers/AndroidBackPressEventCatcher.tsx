import { use, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '../../platform/backButton';
import { Covered } from './covered';
import { DOUBLE_TAP, usePressGuard } from './usePressGuard';

/** Shared by all handlers, since the second half of a double press may reach another one. */
let answeredAt = -Infinity;

/**
 * Handles the Android back button while it is mounted. The innermost handler wins; covered ones are skipped. A double press
 * counts once, like a double tap.
 */
export function AndroidBackPressEventCatcher({ onAndroidBackPress }: { onAndroidBackPress: () => void }) {
  const isCovered = use(Covered);
  const { isGuarded, notePress } = usePressGuard();
  const answer = useEffectEvent((pressedAt: number) => {
    if (isCovered) return false;
    if (isGuarded) notePress();
    else if (pressedAt - answeredAt >= DOUBLE_TAP) {
      answeredAt = pressedAt;
      onAndroidBackPress();
    }
    return true;
  });
  useEffect(() => onBackPress((pressedAt) => answer(pressedAt)), []);
  return null;
}
