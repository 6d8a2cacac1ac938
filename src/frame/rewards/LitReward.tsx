import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../ui';

interface LitRewardProps {
  /** The colour of its light; without one it only has a shadow. */
  light?: string;
  hasRays?: boolean;
  /** Not available yet, or no longer. */
  isDim?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A reward's picture in its own light, standing on its shadow. */
export function LitReward({ light, hasRays = false, isDim = false, style, children }: LitRewardProps) {
  return (
    <View style={style}>
      {light && (
        <Picture
          name={hasRays ? 'reward_rays' : 'reward_light'}
          resizeMode="stretch"
          style={[fixed.light, hasRays && fixed.rays, isDim && fixed.dim, { tintColor: light }]}
        />
      )}
      {light && (
        <Picture
          name="reward_light"
          resizeMode="stretch"
          style={[fixed.floor, isDim && fixed.dim, { tintColor: light }]}
        />
      )}
      <Picture name="reward_light" resizeMode="stretch" style={fixed.shadow} />
      {children}
    </View>
  );
}

const fixed = StyleSheet.create({
  light: { position: 'absolute', top: '-85%', right: '-85%', bottom: '-85%', left: '-85%' },
  rays: { top: '-120%', right: '-120%', bottom: '-120%', left: '-120%' },
  dim: { opacity: 0.5 },
  floor: { position: 'absolute', right: '-150%', bottom: '-32%', left: '-150%', height: '60%' },
  shadow: { position: 'absolute', right: '-10%', bottom: '-14%', left: '-10%', height: '34%', tintColor: 'black' },
});
