import { use, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';
import { Covered, type CoverableProps } from './covered';
import { PressGuard } from './PressGuard';

/** While covered, its content is out of reach for screen readers, the keyboard and the back button. */
export function Coverable({ isCovered, takesFocus = false, children, ...props }: CoverableProps) {
  const isBehind = use(Covered) || isCovered;
  const view = useRef<View>(null);

  // VoiceOver would stay on what lies behind. This moves it to the first thing in the page, and no keyboard's focus. Android's
  // screen reader leaves by itself what has been hidden.
  useEffect(() => {
    if (Platform.OS !== 'ios' || !takesFocus || isBehind || !view.current) return;
    AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, [takesFocus, isBehind]);

  return (
    <Covered value={isBehind}>
      <View ref={view} collapsable={!takesFocus} aria-hidden={isCovered} {...props}>
        {children}
        <PressGuard />
      </View>
    </Covered>
  );
}
