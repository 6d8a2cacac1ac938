import { useEffect, useRef } from 'react';
import { Platform, type View } from 'react-native';
import type { Layout } from '../core';
import { gameView } from './GameFrame';

type Measurable = Pick<View, 'measure' | 'measureInWindow'>;

export const measureInWindow = (view: Measurable, tell: (place: Layout) => void) => {
  // In the browser `measure` does not see what a transform has moved.
  if (Platform.OS === 'web')
    view.measureInWindow((pageX, pageY, width, height) => tell({ pageX, pageY, width, height }));
  else view.measure((_x, _y, width, height, pageX, pageY) => tell({ pageX, pageY, width, height }));
};

/** Tells where a view stands in the game; nothing for one that has gone, or has no size on a covered screen. */
export const measurePlace = (view: Measurable | null, tell: (place: Layout) => void) => {
  if (!view) return;
  measureInWindow(view, (place) => {
    if (!(place.width > 0)) return;
    if (!gameView.current) return tell(place);
    measureInWindow(gameView.current, ({ pageX, pageY }) =>
      tell({ ...place, pageX: place.pageX - pageX, pageY: place.pageY - pageY }),
    );
  });
};

const nowhere: Layout = { pageX: 0, pageY: 0, width: 0, height: 0 };
const PATIENCE = 200;

/** The same for whoever goes on in any case. */
export const placeOf = (view: Measurable | null) =>
  new Promise<Layout>((resolve) => {
    measurePlace(view, resolve);
    setTimeout(resolve, view ? PATIENCE : 0, nowhere);
  });

/** By then a screen that slides in has come to rest. */
const AT_REST = 400;

/** For a view whose place others follow: call `measureAtRest` on each layout, and with its duration on each move. */
export const usePlace = <Shown extends Measurable = View>(tell: (place: Layout) => void) => {
  const view = useRef<Shown>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measure = () => measurePlace(view.current, tell);
  const measureAtRest = (duration = 0) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(measure, duration + AT_REST);
  };
  return { view, measure, measureAtRest };
};
