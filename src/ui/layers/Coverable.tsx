import { use } from 'react';
import { View } from 'react-native';
import { Covered, type CoverableProps } from './covered';
import { PressGuard } from './PressGuard';

/** While covered, its content is out of reach for screen readers, the keyboard and the back button. */
export function Coverable({ isCovered, takesFocus: _, children, ...props }: CoverableProps) {
  const isBehind = use(Covered) || isCovered;
  return (
    <Covered value={isBehind}>
      <View aria-hidden={isCovered} {...props}>
        {children}
        <PressGuard />
      </View>
    </Covered>
  );
}
