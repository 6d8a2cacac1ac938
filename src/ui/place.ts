import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { Layout } from '../core';

type Measurable = Pick<View, 'measure'> | null;

/** Tells where a view stands in the window; nothing for one that has gone, or has no size on a covered screen. */
export const measurePlace = (view: Measurable, tell: (place: Layout) => void) =>
  view?.measure((_x, _y, width, height, pageX, pageY) => {
    if (width > 0) tell({ pageX, pageY, width, height });
  });

const nowhere: Layout = { pageX: 0, pageY: 0, width: 0, height: 0 };
const PATIENCE = 200;

/** The same for whoever goes on in any case. */
export const placeOf = (view: Measurable) =>
  new Promise<Layout>((resolve) => {
    measurePlace(view, resolve);
    setTimeout(resolve, view ? PATIENCE : 0, nowhere);
  });

/** By then a screen that slides in has come to rest. */
const AT_REST = 400;

/** For a view whose place others follow: call `measureAtRest` on each layout. */
export const usePlace = (tell: (place: Layout) => void) => {
  const view = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measure = () => measurePlace(view.current, tell);
  const measureAtRest = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(measure, AT_REST);
  };
  return { view, measure, measureAtRest };
};
