import { use, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '../../platform/backButton';
import { Covered } from './covered';

/**
 * Answers the back button for what mounts it. Of several the newest is asked, which is the innermost; what lies behind
 * something else does not answer.
 */
export function AndroidBackPressEventCatcher({ onAndroidBackPress }: { onAndroidBackPress: () => void }) {
  const isCovered = use(Covered);
  const answer = useEffectEvent(() => {
    if (!isCovered) onAndroidBackPress();
    return !isCovered;
  });
  useEffect(() => onBackPress(() => answer()), []);
  return null;
}
