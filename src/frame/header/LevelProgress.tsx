import { useEffect } from 'react';
import Animated, { makeMutable, useAnimatedStyle, withSequence, withTiming } from 'react-native-reanimated';
import { createStyles } from '../../core';
import { LinearGradient } from '../../ui';

interface LevelProgressProps {
  level: number;
  /** From 0 to 100. */
  progress: number;
}

/** Shared by the headers of all screens, so that the bar does not start anew on each. */
const fill = makeMutable(0);
let shown: LevelProgressProps = { level: 0, progress: 0 };
const GROWTH_TIME = 500;

/** A new level begins with an empty bar. */
const grow = ({ level, progress }: LevelProgressProps) => {
  if (level === shown.level && progress === shown.progress) return;
  const growth = withTiming(progress, { duration: GROWTH_TIME });
  fill.set(level > shown.level ? withSequence(withTiming(0, { duration: 0 }), growth) : growth);
  shown = { level, progress };
};

export function LevelProgress({ level, progress }: LevelProgressProps) {
  const styles = useStyles();
  useEffect(() => grow({ level, progress }), [level, progress]);

  const width = useAnimatedStyle(() => ({ width: `${2 + fill.get() * 0.98}%` }));
  return (
    <LinearGradient {...TRACK} style={styles.track}>
      <Animated.View style={[styles.fill, width]}>
        <LinearGradient {...GOLD} style={styles.gold} />
      </Animated.View>
    </LinearGradient>
  );
}

const TRACK = { colors: ['rgb(60, 62, 77)', 'rgb(20, 21, 29)'], locations: [0.2, 0.8] } as const;
const GOLD = { colors: ['rgb(255, 218, 61)', 'rgb(196, 108, 15)'], locations: [0.2, 0.8] } as const;

const useStyles = createStyles(({ vspt, hspt }) => ({
  track: { height: vspt(2.5), borderRadius: hspt(1.5), overflow: 'hidden' },
  fill: {
    height: '100%',
    borderTopLeftRadius: hspt(1.5),
    borderBottomLeftRadius: hspt(1.5),
    overflow: 'hidden',
  },
  gold: { flex: 1 },
}));
