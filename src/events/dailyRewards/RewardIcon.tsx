import { StyleSheet, View } from 'react-native';
import { useScale } from '../../core';
import { rewardKind } from '../../frame';
import type { RewardType } from '../../protocol';
import { Picture } from '../../ui';

/** The pictures grow from day to day; heights in vertical units. */
const HEAPS = [
  { size: 'small', energy: 20, skill: 21 },
  { size: 'medium', energy: 28, skill: 31 },
  { size: 'large', energy: 38, skill: 38 },
  { size: 'mega', energy: 40, skill: 40 },
] as const;

const pictureOf = (type: RewardType, rewardDay: number) => {
  if (type === 'hardCurrency') return { name: 'daily_reward_gold', height: 24 } as const;
  const heap = HEAPS[Math.ceil(rewardDay / 2) - 1] ?? HEAPS[0];
  const kind = type === 'energy' ? 'energy' : 'skill';
  return { name: `daily_reward_${kind}_${heap.size}`, height: heap[kind] } as const;
};

interface RewardIconProps {
  rewardType: RewardType;
  rewardDay: number;
  /** Today; the days before it are collected. */
  day: number;
}

export function RewardIcon({ rewardType, rewardDay, day }: RewardIconProps) {
  const { vspt } = useScale();
  const { name, height } = pictureOf(rewardType, rewardDay);
  return (
    <View style={rewardDay < day && fixed.collected}>
      <Picture
        name="reward_light"
        resizeMode="stretch"
        style={[fixed.floor, { tintColor: rewardKind(rewardType).light }]}
      />
      <Picture name="reward_light" resizeMode="stretch" style={fixed.shadow} />
      <Picture name={name} resizeMode="contain" style={{ width: '100%', height: vspt(height) }} />
    </View>
  );
}

/** Reward and light need a ground, else they float in their card. */
const fixed = StyleSheet.create({
  collected: { opacity: 0.5 },
  floor: { position: 'absolute', right: '-4%', bottom: '-22%', left: '-4%', height: '50%' },
  shadow: { position: 'absolute', right: '14%', bottom: '-12%', left: '14%', height: '28%', tintColor: 'black' },
});
