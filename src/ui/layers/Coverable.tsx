import { use, useRef } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';
import { useTimeout } from '../../core';
import { Covered, type CoverableProps } from './covered';
import { PressGuard } from './PressGuard';

/** The phone draws a page only after its effects have run, and most pages slide in for 200 milliseconds. */
const ARRIVAL = 250;

/** While covered, its content is out of reach for screen readers, the keyboard and the back button. */
export function Coverable({ isCovered, takesFocus = false, children, ...props }: CoverableProps) {
  const isBehind = use(Covered) || isCovered;
  const view = useRef<View>(null);

  // VoiceOver would stay on what lies behind. This moves it to the first thing in the page, and no keyboard's focus. Android's
  // screen reader leaves by itself what has been hidden.
  useTimeout(
    () => view.current && AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus'),
    Platform.OS === 'ios' && takesFocus && !isBehind && ARRIVAL,
  );

  return (
    <Covered value={isBehind}>
      <View ref={view} collapsable={!takesFocus} aria-hidden={isCovered} {...props}>
        {children}
        <PressGuard />
      </View>
    </Covered>
  );
}
