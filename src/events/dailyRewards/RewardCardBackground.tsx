import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, useAppSelector } from '../../core';
import { AnimatedTouch, useHasPassed } from '../../frame';
import {
  AndroidBackPressEventCatcher,
  BTN_COLORS,
  ButtonGlow,
  hairline,
  LinearGradient,
  Picture,
  SteelLight,
  Touchable,
  withCollectTriggerLayout,
} from '../../ui';

interface ReadyCardProps {
  rewardDay: number;
  onPress?: () => unknown;
  itemRef?: Ref<View>;
  children: ReactNode;
}

/** Milliseconds until a hand points at the card. */
const HAND_DELAY = 4000;

const ReadyCard = withCollectTriggerLayout(({ rewardDay, onPress, itemRef, children }: ReadyCardProps) => {
  const styles = useStyles();
  const isWaitingLong = useHasPassed(HAND_DELAY);
  return (
    <Touchable
      ref={itemRef}
      label="COLLECT"
      onPress={onPress}
      style={[styles.card, rewardDay === 7 && styles.wideCard, styles.ready]}
    >
      <AndroidBackPressEventCatcher onAndroidBackPress={() => void onPress?.()} />
      <LinearGradient colors={BTN_COLORS.green.background.colors} locations={[0, 0.47, 1]} style={styles.ground} />
      {children}
      <ButtonGlow speed={2.5} />
      {isWaitingLong && <AnimatedTouch propStyles={styles.hand} />}
    </Touchable>
  );
});

interface RewardCardBackgroundProps {
  rewardDay: number;
  onPress: () => unknown;
  children: ReactNode;
}

export function RewardCardBackground({ rewardDay, onPress, children }: RewardCardBackgroundProps) {
  const styles = useStyles();
  const isToday = useAppSelector(({ userAccount }) => userAccount.dailyRewards.calendar.day === rewardDay);
  const isWaiting = useAppSelector(({ userAccount }) => userAccount.dailyRewards.calendar.collectIn > 0);
  if (isToday && !isWaiting) {
    return (
      <ReadyCard rewardDay={rewardDay} onPress={onPress}>
        {children}
      </ReadyCard>
    );
  }
  return (
    <View style={[styles.card, rewardDay === 7 && styles.wideCard]}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.ground} />
      <SteelLight isLeading={rewardDay === 7} />
      {isToday && <Picture name="reward_glow_green" resizeMode="stretch" style={styles.glow} />}
      {children}
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  card: {
    width: '30%',
    height: vspt(70),
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(3),
  },
  wideCard: { width: '95%' },
  ready: { borderTopWidth: 2 * hairline, borderColor: 'black', borderTopColor: BTN_COLORS.green.borders.top },
  ground: StyleSheet.absoluteFill,
  hand: { top: vspt(4), height: vspt(62), alignSelf: 'center' },
  glow: { position: 'absolute', right: 0, bottom: 0, left: 0, width: '100%', height: '40%' },
}));
