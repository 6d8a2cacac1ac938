import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { COMMON_GRADIENT_COLORS, createStyles, useAppSelector, useScale } from '../../core';
import { TrainingHeaderCourtNumberContainer } from '../../flip';
import type { RootState } from '../../store';
import { ImageIcon, LinearGradient, Translation } from '../../ui';
import { ladderOf, ownEntryOf } from '../ladder';

const targetOf = (state: RootState) => {
  const own = ownEntryOf(state);
  return ladderOf(state).find((player) => player !== own)?.possession ?? 0;
};

/** Without anybody ahead, the goal is reached. */
const percentOf = (current: number, target: number) => (target > 0 ? Math.min(100, (100 * current) / target) : 100);

/** The player's progress towards winning the qualifier. */
export function TrainingQualifiersProgress() {
  const styles = useStyles();
  const { vspt } = useScale();
  const current = useAppSelector((state) => ownEntryOf(state)?.possession ?? 0);
  const target = useAppSelector(targetOf);
  return (
    <TrainingHeaderCourtNumberContainer>
      <View style={styles.line}>
        <Translation textStyles={styles.title}>Unlock Rankings</Translation>
        <View style={styles.amount}>
          <ImageIcon type="POSSESSION" height={vspt(5)} />
          <Text style={styles.number}>{`${current}/${target}`}</Text>
        </View>
      </View>
      <View style={styles.bar}>
        <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.track}>
          <Animated.View style={[styles.done, { width: `${2 + 0.98 * percentOf(current, target)}%` }]}>
            <LinearGradient {...GOLD} style={styles.gold} />
          </Animated.View>
        </LinearGradient>
      </View>
    </TrainingHeaderCourtNumberContainer>
  );
}

const GOLD = { colors: ['rgb(255,218,61)', 'rgb(196,108,15)'], locations: [0.2, 0.8] } as const;

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: hspt(12),
  },
  title: text.p8,
  amount: { flexDirection: 'row', alignItems: 'center' },
  number: { ...text.h8, marginLeft: hspt(3) },
  bar: { width: '100%', marginTop: vspt(3), paddingHorizontal: hspt(12) },
  track: { width: '100%', height: vspt(2), borderRadius: vspt(1), overflow: 'hidden' },
  done: { height: '100%', transitionProperty: 'width', transitionDuration: 500 },
  gold: { flex: 1 },
}));
