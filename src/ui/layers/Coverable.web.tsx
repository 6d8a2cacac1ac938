import { use, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { Covered, type CoverableProps } from './covered';
import { enter, goBackToFocus } from './focus.web';
import { PressGuard } from './PressGuard';

export function Coverable({ isCovered, takesFocus = false, children, ...props }: CoverableProps) {
  const isBehind = use(Covered) || isCovered;
  const view = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    const element = view.current;
    if (!element || !isCovered) return undefined;
    element.inert = true;
    return () => {
      element.inert = false;
      if (!takesFocus) goBackToFocus();
    };
  }, [takesFocus, isCovered]);

  useLayoutEffect(() => {
    const element = view.current;
    if (!element || !takesFocus || isCovered) return undefined;
    enter(element);
    return goBackToFocus;
  }, [takesFocus, isCovered]);

  return (
    <Covered value={isBehind}>
      <View ref={view} aria-hidden={isCovered} tabIndex={takesFocus ? -1 : undefined} {...props}>
        {children}
        <PressGuard />
      </View>
    </Covered>
  );
}
