import { type RefObject, useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { completeGuidedFtueStep, useAppDispatch, useAppSelector, useScale } from '../../core';
import { homeSizes } from '../homeSizes';
import { isAcademyHintShown, isScrollHintShown } from './steps';
import { useDragDown } from './useDragDown';

export type Hint = 'scroll' | 'academy';

/** Leads a new player through the list: down to the first match, and back up to the first academy. */
export const useHint = (list: RefObject<ScrollView | null>) => {
  const dispatch = useAppDispatch();
  const scale = useScale();
  const isScrollHint = useAppSelector(isScrollHintShown);
  const isAcademyHint = useAppSelector(isAcademyHintShown);
  const hint: Hint | undefined = isScrollHint ? 'scroll' : isAcademyHint ? 'academy' : undefined;

  const place = useRef<View>(null);
  const [tops, setTops] = useState<Partial<Record<Hint, number>>>({});
  const measure = () => {
    if (hint) place.current?.measure((_x, y) => setTops((known) => ({ ...known, [hint]: y })));
  };
  useEffect(measure, [hint]);

  // The shortcuts' height leaves the bubble its room above the match.
  const offset = (tops.scroll ?? 0) - homeSizes(scale).SHORTCUTS_HEIGHT;
  useEffect(() => {
    if (isScrollHint) list.current?.scrollTo({ y: Math.max(offset, 0) });
  }, [isScrollHint, list, offset]);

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
    minHeight: hint && offset + scale.viewportHeight - scale.HEADER_HEIGHT - scale.MENU_HEIGHT,
    listProps: { ...drag, onContentSizeChange: measure },
  };
};
