import { useEffect, useEffectEvent, useRef } from 'react';
import { toggleAndroidBackPressEventFired, useAppDispatch, useAppSelector } from '../core';

/** Answers the back button for the screen or modal that mounts it. */
export function AndroidBackPressEventCatcher({ onAndroidBackPress }: { onAndroidBackPress: () => void }) {
  const isFired = useAppSelector(({ common }) => common.androidBackPressEventFired);
  const dispatch = useAppDispatch();
  const isListening = useRef(false);

  const answer = useEffectEvent(() => {
    // A signal that was up before this view came was meant for another one.
    if (isListening.current) onAndroidBackPress();
    dispatch(toggleAndroidBackPressEventFired(false));
  });

  useEffect(() => {
    if (isFired) answer();
    isListening.current = true;
  }, [isFired]);

  return null;
}
