import { use } from 'react';
import { View } from 'react-native';
import { Covered, type CoverableProps } from './covered';
import { Shield } from './Shield';

/** While it is covered, neither a screen reader nor the keyboard nor the back button finds what it holds. */
export function Coverable({ isCovered, takesFocus: _, children, ...props }: CoverableProps) {
  const isBehind = use(Covered) || isCovered;
  return (
    <Covered value={isBehind}>
      <View aria-hidden={isCovered} {...props}>
        {children}
        <Shield />
      </View>
    </Covered>
  );
}
