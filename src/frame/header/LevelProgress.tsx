import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import Animated, { makeMutable, useAnimatedStyle, withSequence, withTiming } from 'react-native-reanimated';
import { createStyles, useAppSelector } from '../../core';

/** The headers of all screens show one bar. */
const fill = makeMutable(0);
const DURATION = 500;

/** `progress` from 0 to 100. */
export function LevelProgress({ progress }: { progress: number }) {
  const styles = useStyles();
  const startsAnew = useAppSelector(
    ({ userAccount }) => !!userAccount.levelData.levelUp && !userAccount.fakeLevelUpLevelData,
  );

  useEffect(() => {
    const grow = withTiming(progress, { duration: DURATION });
    fill.set(startsAnew ? withSequence(withTiming(0, { duration: 0 }), grow) : grow);
  }, [progress, startsAnew]);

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
