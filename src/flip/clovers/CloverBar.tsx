import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, shortNumber, useScale, useTimeout } from '../../core';
import type { CloverTier, RewardType } from '../../protocol';
import { type IconName, ImageIcon, LinearGradient, softTextShadow } from '../../ui';

const REWARD_ICONS: Record<RewardType, IconName | undefined> = {
  energy: 'CLOVERS_ENERGY_REWARD',
  hardCurrency: 'CLOVERS_GOLD_REWARD',
  levelUp: 'CLOVERS_LEVEL_REWARD',
  skill: 'CLOVERS_SKILL_REWARD',
  shield: undefined,
  possession: undefined,
  mvpPoints: undefined,
};

const FILL_TIME = 500;

interface CloverBarProps {
  tier: CloverTier;
  /** The strip is visible, so the bar may fill now. */
  isFilling: boolean;
  /** Called when the bar has filled; the rewards of a full tier fly from this icon. */
  onFilled: (reward: View | null) => void;
}

export function CloverBar({ tier, isFilling, onFilled }: CloverBarProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const icon = useRef<View>(null);
  const number = tier.tier.current;
  const { earned, target, added } = tier.clovers;
  const duration = earned > 0 ? FILL_TIME : 0;
  const [reward] = tier.rewards;
  const rewardIcon = reward && REWARD_ICONS[reward.type];

  // Starts at the count before the last flips, and fills up from there.
  const [filled, setFilled] = useState({ number, count: earned - added });
  if (filled.number !== number || (isFilling && filled.count !== earned)) setFilled({ number, count: earned });

  useTimeout(() => onFilled(icon.current), isFilling && duration, `${earned} of tier ${number}`);

  const share = target > 0 ? Math.min(1, filled.count / target) : 0;
  return (
    <>
      <LinearGradient {...TRACK} style={styles.track}>
        <Animated.View
          key={number}
          style={[
            styles.fill,
            { width: `${2 + 98 * share}%`, transitionProperty: 'width', transitionDuration: duration },
          ]}
        >
          <LinearGradient {...GOLD} style={styles.gold} />
        </Animated.View>
        <Text style={styles.count}>{`${earned}/${target}`}</Text>
      </LinearGradient>
      <ImageIcon type="CLOVER_SMALL" height={vspt(10)} propStyles={styles.clover} />
      {reward && (
        <View style={styles.reward}>
          <View ref={icon}>{rewardIcon && <ImageIcon type={rewardIcon} height={vspt(13)} />}</View>
          <Text style={styles.amount}>{`+${shortNumber(reward.amount)}`}</Text>
        </View>
      )}
    </>
  );
}

const TRACK = { colors: ['rgb(60, 62, 77)', 'rgb(20, 21, 29)'], locations: [0.2, 0.8] } as const;
const GOLD = { colors: ['rgb(255, 218, 61)', 'rgb(196, 108, 15)'], locations: [0.2, 0.8] } as const;

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  track: { width: '80%', height: vspt(4.5), justifyContent: 'center', borderRadius: hspt(1.5), overflow: 'hidden' },
  fill: { position: 'absolute', left: 0, height: '100%', overflow: 'hidden' },
  gold: { flex: 1 },
  count: { ...text.h8small, ...softTextShadow, textAlign: 'center' },
  clover: { position: 'absolute', left: '5%' },
  reward: { position: 'absolute', right: 0, width: '28%', alignItems: 'center' },
  amount: { ...text.h8small, marginTop: -vspt(3) },
}));
