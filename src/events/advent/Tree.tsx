import { StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles, dispatch, useAppSelector, useScale } from '../../core';
import { spokenReward } from '../../frame';
import type { AdventGift, Reward } from '../../protocol';
import { ButtonGlow, Picture, PictureBackground, Touchable } from '../../ui';
import { setAdventCalendarItems } from './adventCalendar.slice';
import {
  ADVENT_REWARD_IMAGES,
  adventDefaultGift,
  BIG_GIFT,
  getGiftDigits,
  giftColour,
  giftState,
  hangingIn,
  TREE_ROWS,
} from './adventGifts';
import { GiftTooltip } from './GiftTooltip';

const useGift = (day: number): AdventGift =>
  useAppSelector(({ adventCalendar }) => adventCalendar.gifts[day]) ?? adventDefaultGift;

/** The rewards of a collected gift, in its place. */
function GiftRewards({ rewards }: { rewards: readonly Reward[] }) {
  return (
    <View accessible role="img" aria-label={rewards.map(spokenReward).join(', ')} style={fixed.rewards}>
      {rewards.map(({ type }, index) => {
        const picture = ADVENT_REWARD_IMAGES[type];
        return picture && <Picture key={index} name={picture} resizeMode="contain" style={fixed.reward} />;
      })}
    </View>
  );
}

function GiftNumber({ number }: { number: number }) {
  const { hspt, aspectRatioScale } = useScale();
  const { firstDigit, secondDigit } = getGiftDigits(number);
  // The digit 1 is narrow, so the other one moves closer.
  const closeness = firstDigit === 1 ? -hspt(1) * aspectRatioScale : 0;
  return (
    <View style={fixed.number}>
      <Picture name={`advent_${firstDigit}`} style={[fixed.digit, { marginRight: closeness }]} />
      <Picture name={`advent_${secondDigit}`} style={fixed.digit} />
    </View>
  );
}

function GiftAction({ number }: { number: number }) {
  const isOpening = useAppSelector(({ adventCalendar }) => adventCalendar.currentlyClaiming !== 0);
  if (isOpening) return null;
  const open = () => dispatch(setAdventCalendarItems({ currentlyClaiming: number }));
  return (
    <Touchable label="OPEN GIFT" onPress={open} style={fixed.action}>
      <View style={[fixed.shine, number !== BIG_GIFT && fixed.onBox]}>
        <ButtonGlow />
      </View>
    </Touchable>
  );
}

function Gift({ day, hanging }: { day: number; hanging: ViewStyle }) {
  const gift = useGift(day);
  const state = useAppSelector(({ adventCalendar }) => giftState(day, gift, adventCalendar));
  const reward = gift.rewards?.slice(0, 1) ?? [];
  const colour = giftColour(day);
  if (state === 'collected') {
    return (
      <View style={[fixed.gift, hanging]}>
        <GiftRewards rewards={reward} />
      </View>
    );
  }
  if (state === 'fresh') {
    return (
      <PictureBackground name="advent_gift_opened" style={[fixed.gift, fixed.openGift, hanging]}>
        <GiftRewards rewards={reward} />
      </PictureBackground>
    );
  }
  const isMissed = state === 'missed';
  const isCurrent = state === 'current';
  return (
    <PictureBackground
      name={`advent_gift_${colour}_${isMissed ? 'disabled' : 'closed'}`}
      style={[fixed.gift, hanging, isCurrent && fixed.raised]}
    >
      {!isMissed && <GiftNumber number={day} />}
      {isCurrent && <GiftAction number={day} />}
    </PictureBackground>
  );
}

function GiftsRow({ days }: { days: readonly number[] }) {
  const isToday = useAppSelector(({ adventCalendar }) => days.includes(adventCalendar.currentDay));
  return (
    <View style={[fixed.row, isToday && fixed.raised]}>
      {days.map((day, place) => {
        const { lift, degrees } = hangingIn(days, place);
        const hanging = { transform: [{ translateY: `${-100 * lift}%` as const }, { rotate: `${degrees}deg` }] };
        return <Gift key={day} day={day} hanging={hanging} />;
      })}
    </View>
  );
}

function BigGift() {
  const { isCurrent, collected, rewards } = useGift(BIG_GIFT);
  if (collected) {
    return (
      <View style={fixed.bigRewards}>
        <GiftRewards rewards={rewards ?? []} />
      </View>
    );
  }
  return (
    <PictureBackground name="advent_gift_25_closed" style={fixed.bigGift}>
      {isCurrent && <GiftAction number={BIG_GIFT} />}
    </PictureBackground>
  );
}

/** Twenty-four gifts in the branches, and a big one below. */
export function Tree() {
  const styles = useStyles();
  return (
    <PictureBackground name="advent_all_open" style={styles.tree}>
      {TREE_ROWS.map((days) => (
        <GiftsRow key={days[0]} days={days} />
      ))}
      <BigGift />
      <GiftTooltip />
    </PictureBackground>
  );
}

const TREE_RATIO = 270 / 439;

const useStyles = createStyles(({ viewportWidth, viewportHeight }) => {
  // The full width, limited by the height on tablets.
  const width = Math.min(viewportWidth, viewportHeight * TREE_RATIO);
  return {
    tree: { width, aspectRatio: TREE_RATIO, justifyContent: 'flex-end', paddingBottom: 0.072 * width },
  };
});

const fixed = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  raised: { zIndex: 1 },
  gift: { width: '19.5%', aspectRatio: 215 / 201, marginBottom: '-1.1%', marginHorizontal: '-0.06%' },
  openGift: { aspectRatio: 210 / 257, marginBottom: '-6.75%' },
  bigGift: { alignSelf: 'center', height: '12.13%', aspectRatio: 278 / 141 },
  bigRewards: { alignSelf: 'center', height: '15.82%', aspectRatio: 828 / 547, marginBottom: '-5.75%' },
  rewards: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  reward: { flexShrink: 1, width: '62%', aspectRatio: 20 / 17 },
  number: {
    position: 'absolute',
    top: '13%',
    width: '100%',
    height: '43%',
    flexDirection: 'row',
    justifyContent: 'center',
  },
  digit: { height: '100%', aspectRatio: 15 / 22 },
  action: { position: 'absolute', top: 0, width: '100%', height: '93%' },
  // The moving light alone is hard to see on a white box.
  shine: { ...StyleSheet.absoluteFill, boxShadow: '0 0 10px 3px rgb(255, 208, 74)' },
  // A small box does not fill its picture.
  onBox: { top: '6%', right: '11%', bottom: '11%', left: '9%', borderRadius: 5 },
});
