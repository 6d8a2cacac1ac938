import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { completeGuidedFtueStep, dispatch, useAppSelector, useScale } from '../../core';
import { roomBetweenBars } from '../../frame';
import { homeSizes } from '../homeSizes';
import { isAcademyHintShown, isScrollHintShown } from './steps';
import { useDragDown } from './useDragDown';

export type Hint = 'scroll' | 'academy';

/** The hints that guide a new player through the list: down to the first match, then back up to the first academy. */
export const useHint = (list: RefObject<ScrollView | null>) => {
  const scale = useScale();
  const isScrollHint = useAppSelector(isScrollHintShown);
  const isAcademyHint = useAppSelector(isAcademyHintShown);
  const hint: Hint | undefined = isScrollHint ? 'scroll' : isAcademyHint ? 'academy' : undefined;

  const { SHORTCUTS_HEIGHT } = homeSizes(scale);
  const marker = useRef<View>(null);
  const [tops, setTops] = useState<Partial<Record<Hint, number>>>({});

  // Also called when the content's size changes, since that may move the card.
  const showMarker = () => {
    if (!hint) return;
    marker.current?.measure((_x, y) => {
      setTops((known) => ({ ...known, [hint]: y }));
      // Leaves room above the match for the hint's bubble.
      if (hint === 'scroll') list.current?.scrollTo({ y: y - SHORTCUTS_HEIGHT });
    });
  };
  const show = useEffectEvent(showMarker);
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
    /** The ref of an empty view at the upper edge of the hinted card. */
    marker,
    /** The list must be high enough to scroll the hinted card up, even with few cards below it. */
    minHeight: hint && (tops.scroll ?? 0) - SHORTCUTS_HEIGHT + roomBetweenBars(scale),
    listProps: { ...drag, onContentSizeChange: showMarker },
  };
};
