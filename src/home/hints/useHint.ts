import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { completeGuidedFtueStep, dispatch, useAppSelector, useScale } from '../../core';
import { headerBarHeight } from '../../frame';
import { homeSizes } from '../homeSizes';
import { isAcademyHintShown, isScrollHintShown } from './steps';
import { useDragDown } from './useDragDown';

export type Hint = 'scroll' | 'academy';

/** Leads a new player through the list: down to the first match, and back up to the first academy. */
export const useHint = (list: RefObject<ScrollView | null>) => {
  const scale = useScale();
  const isScrollHint = useAppSelector(isScrollHintShown);
  const isAcademyHint = useAppSelector(isAcademyHintShown);
  const hint: Hint | undefined = isScrollHint ? 'scroll' : isAcademyHint ? 'academy' : undefined;

  const { SHORTCUTS_HEIGHT } = homeSizes(scale);
  const place = useRef<View>(null);
  const [tops, setTops] = useState<Partial<Record<Hint, number>>>({});

  // Whatever moves the card, and the room that the hint itself makes below it, leads here again.
  const showPlace = () => {
    if (!hint) return;
    place.current?.measure((_x, y) => {
      setTops((known) => ({ ...known, [hint]: y }));
      // The shortcuts' height leaves the bubble its room above the match.
      if (hint === 'scroll') list.current?.scrollTo({ y: y - SHORTCUTS_HEIGHT });
    });
  };
  const show = useEffectEvent(showPlace);
  useEffect(() => show(), [hint]);

  const drag = useDragDown(
    list,
    () => {
      dispatch(completeGuidedFtueStep('scrollHint'));
      list.current?.scrollTo({ y: 0 });
    },
    isScrollHint,
  );

  return {
    hint,
    top: hint && tops[hint],
    /** Stands where the hinted card begins. */
    place,
    /** The cards below the hint may not fill the screen. */
    minHeight:
      hint && (tops.scroll ?? 0) - SHORTCUTS_HEIGHT + scale.viewportHeight - headerBarHeight(scale) - scale.MENU_HEIGHT,
    listProps: { ...drag, onContentSizeChange: showPlace },
  };
};
