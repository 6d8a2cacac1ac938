import { useState } from 'react';
import { View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import {
  createStyles,
  dispatch,
  type Done,
  reloadViews,
  readState,
  updateAppAlerts,
  useAppSelector,
  useBusy,
  useInnerPage,
  useScale,
  within,
} from '../../core';
import { amountText, CollectButton, rewardKind, useCollect, useHasPassed } from '../../frame';
import type { Reward } from '../../protocol';
import {
  AndroidBackPressEventCatcher,
  Coverable,
  FitText,
  hardTextShadow,
  ImageIcon,
  Lottie,
  Picture,
  Translation,
} from '../../ui';
import { collectAdventGift, getAdventCalendar } from '../api';
import { setAdventCalendarItems, setAdventCalendarSingleGift } from './adventCalendar.slice';
import { ADVENT_REWARD_IMAGES, BIG_GIFT } from './adventGifts';
import { BOX_SPEED, boxAnimation } from './boxAnimations';

/** Milliseconds until the button appears. */
const COLLECT_DELAY = 2000;

const APPEARING = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.7 }] }, '75%': { opacity: 1 } },
  animationDelay: 1600,
  animationDuration: 400,
  animationTimingFunction: cubicBezier(0.3, 1.5, 0.6, 1),
  animationFillMode: 'backwards',
} as const;

function RewardsContainer({ rewards }: { rewards: readonly Reward[] }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const size = rewards.length > 1 ? 30 : 36;
  return (
    <Animated.View style={[styles.rewards, APPEARING]}>
      {rewards.map((reward, index) => (
        <View key={index} style={styles.reward}>
          <Picture name={ADVENT_REWARD_IMAGES[reward.type] ?? ''} style={[styles.picture, { height: vspt(size) }]} />
          <View style={styles.amount}>
            <FitText style={styles.number}>{amountText(reward)}</FitText>
            <ImageIcon type={rewardKind(reward.type).icon} height={vspt(9)} />
          </View>
        </View>
      ))}
    </Animated.View>
  );
}

type Collected = Done<Awaited<ReturnType<typeof collectAdventGift>>>;

/** Milliseconds: there is no way out of the page before the gift has been asked for. */
const LONGEST_LOOK = 3000;

/** By the server's date, which may differ from the phone's. If it cannot be loaded in time, collecting is tried anyway. */
const isToday = async (day: number) => {
  const calendar = await within(
    LONGEST_LOOK,
    getAdventCalendar().catch(() => undefined),
  );
  return calendar?.gifts?.[day]?.isCurrent ?? true;
};

/** The rewards that were really paid: after midnight the server opens the next day's box instead. */
const paid = ({ gifts }: Collected) => {
  const known = readState().adventCalendar.gifts;
  const opened = Object.entries(gifts ?? {}).filter(([day, { collected }]) => collected && !known[day]?.collected);
  return opened.length ? opened.flatMap(([, { rewards }]) => rewards ?? []) : undefined;
};

function ModalAction({ day, rewards }: { day: number; rewards: readonly Reward[] }) {
  const collecting = useCollect({
    name: `winter gift ${day}`,
    request: collectAdventGift,
    rewards,
    paid,
    onScreen: true,
    pause: 500,
    onPaid: () => {
      const gift = readState().adventCalendar.gifts[day];
      dispatch(updateAppAlerts({ hasCalendarRewardAlert: false }));
      if (gift) dispatch(setAdventCalendarSingleGift({ day, gift: { ...gift, collected: true } }));
    },
    takeList: ({ gifts }) => {
      if (gifts?.[day]?.collected) dispatch(setAdventCalendarItems({ gifts }));
      // The server's day has changed, and it has opened another box.
      else reloadViews();
    },
    close: () => dispatch(setAdventCalendarItems({ currentlyClaiming: 0 })),
    // A box that was not collected before its day ended is lost.
    isGone: useAppSelector(({ adventCalendar }) => {
      const gift = adventCalendar.gifts[day];
      return !gift?.isCurrent || gift.collected;
    }),
  });
  const { isBusy, run: collectToday } = useBusy(async () => {
    // The server always opens today's box. If this one is from another day, the reload closes it.
    if (await isToday(day)) await collecting.collect();
    else reloadViews();
  });
  return (
    <>
      {/* The back button does nothing: the player has to collect the gift. */}
      <AndroidBackPressEventCatcher onAndroidBackPress={() => undefined} />
      {useHasPassed(COLLECT_DELAY) && (
        <CollectButton {...collecting} collect={collectToday} isCollecting={isBusy || collecting.isCollecting} />
      )}
    </>
  );
}

function GiftCollectAnimation({ day }: { day: number }) {
  const styles = useStyles();
  useInnerPage();
  const [document] = useState(() => boxAnimation(day));
  const stored = useAppSelector(({ adventCalendar }) => adventCalendar.gifts[day]?.rewards);
  const rewards = (day === BIG_GIFT ? stored : stored?.slice(0, 1)) ?? [];
  return (
    <Coverable isCovered={false} takesFocus style={styles.overlay}>
      <Translation textStyles={styles.title}>WINTER GIFTS</Translation>
      <Picture name="advent_particles" style={styles.particles} />
      <View style={styles.box}>
        <Lottie
          autoPlay
          document={document}
          speed={BOX_SPEED}
          resizeMode="cover"
          style={styles.player}
          onEnd={() => dispatch(setAdventCalendarItems({ freshClaimedGift: day }))}
        />
        <RewardsContainer rewards={rewards} />
      </View>
      <View style={styles.action}>
        <ModalAction day={day} rewards={rewards} />
      </View>
    </Coverable>
  );
}

/** Opens the gift of the day over the tree. */
export function GiftCollectModal() {
  const day = useAppSelector(({ adventCalendar }) => adventCalendar.currentlyClaiming);
  return day !== 0 && <GiftCollectAnimation key={day} day={day} />;
}

const useStyles = createStyles(({ vspt, hspt, letters, text, notchTop }) => ({
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(8, 10, 2, 0.7)',
  },
  title: { ...text.h3, ...hardTextShadow, position: 'absolute', top: notchTop + vspt(33) },
  particles: { position: 'absolute', width: '100%', aspectRatio: 1070 / 711 },
  box: { height: vspt(140), aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  player: { position: 'absolute', width: '100%', height: '100%' },
  rewards: { flexDirection: 'row' },
  reward: { alignItems: 'center' },
  // Pictures may overlap, amounts may not.
  picture: { aspectRatio: 20 / 17, marginHorizontal: -hspt(5) },
  amount: { flexDirection: 'row', alignItems: 'center', columnGap: hspt(3), paddingHorizontal: hspt(4) },
  // The text scales with the box, whose size depends on the screen's height.
  number: { ...text.h6small, ...hardTextShadow, fontSize: Math.min(text.h6small.fontSize, letters(9)) },
  action: { height: vspt(23), marginTop: vspt(8) },
}));
