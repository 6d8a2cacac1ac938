/*
 * Lays out the inside of a reward card: the lit icon with an optional tag, and the amount below
 * it. `lookOf` supplies the icon, its size, shift and light, while `AmountText` chooses between a
 * word and a number with a small icon. The card passes in the faded and collected flags; the store
 * is read here only for the season, which governs the tag. A collected reward has a check mark
 * instead of its amount.
 */
import { Text, View } from 'react-native';
import { createStyles, MVP_OFFER_TAG_REWARDS, useAppSelector, useScale } from '../../core';
import { amountText, LitReward, rewardKind } from '../../frame';
import { MVP_SEASON_WITH_GOLD_PASS_BOOSTER, type MvpReward } from '../../protocol';
import { hairline, hardTextShadow, ImageIcon, Picture, Translation } from '../../ui';
import { BOOSTERS, isBooster, isSpecial, lookOf, SPECIALS } from './rewardLooks';

/** Marks rewards that the pass increases in that season, until the third day of the next one. */
export const useHasRewardTag = (type: string) =>
  useAppSelector(({ userAccount: { season } }) => {
    // 0 in the season of the constant and 1 in the one after it. Earlier seasons give a negative
    // number, which matches neither case, so the tag stays hidden.
    const seasonsSince = season.number - MVP_SEASON_WITH_GOLD_PASS_BOOSTER;
    // With `seasonsSince` 1, matchday 2 still shows the tag and matchday 3 no longer does.
    return MVP_OFFER_TAG_REWARDS.includes(type) && (seasonsSince === 0 || (seasonsSince === 1 && season.matchday < 3));
  });

function MvpRewardTag({ mvpReward: { reward }, isFaded }: { mvpReward: MvpReward; isFaded: boolean }) {
  const styles = useStyles();
  // While the season of the constant lasts, the tag fades with its card; afterwards it keeps its
  // full strength even on a faded one.
  const isAfterwards = useAppSelector(
    ({ userAccount: { season } }) => season.number > MVP_SEASON_WITH_GOLD_PASS_BOOSTER,
  );
  // The hook is the left operand, so it runs on each render. A condition put before it could skip
  // it and break the order of hooks.
  return (
    useHasRewardTag(reward.type) && (
      <Picture name="icon_mvp_reward_tag" style={[styles.tag, isFaded && !isAfterwards && styles.faded]} />
    )
  );
}

function AmountText({ reward }: Pick<MvpReward, 'reward'>) {
  const styles = useStyles();
  const { vspt } = useScale();
  // These show a word instead of a number: a special its name, the energy booster FREE.
  if (isSpecial(reward) || (isBooster(reward) && reward.type === 'boosterEnergy')) {
    return (
      <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        {isSpecial(reward) ? SPECIALS[reward.type].name : 'FREE'}
      </Translation>
    );
  }
  // Pairs the text with the type whose icon follows it. A skill booster with `amountPercentage` 50
  // gives `+50%` and the skill icon; a missing percentage counts as 0.
  const [amount, given] = isBooster(reward)
    ? [`+${reward.amountPercentage ?? 0}%`, BOOSTERS[reward.type].effect]
    : [amountText(reward), reward.type];
  return (
    <>
      <Text style={styles.text}>{`${amount} `}</Text>
      <ImageIcon type={rewardKind(given).icon} height={vspt(7)} />
    </>
  );
}

/** Vertical design units. */
const AMOUNT_HEIGHT = 19;

interface RewardCardContentProps {
  mvpReward: MvpReward;
  isFaded: boolean;
  isCollected: boolean;
}

/** The reward's icon and amount. */
export function RewardCardContent({ mvpReward, isFaded, isCollected }: RewardCardContentProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { icon, height, down = 0, light } = lookOf(mvpReward.reward);
  // Applied to the icon and the amount separately, so the dark plate behind them is not faded.
  const fading = isFaded && styles.faded;
  return (
    <View style={styles.content}>
      <View style={styles.plate} />
      <View style={styles.picture}>
        <LitReward
          light={light}
          hasRays
          isDim={isCollected}
          style={[{ transform: [{ translateY: vspt(down) }] }, fading]}
        >
          <ImageIcon type={icon} height={vspt(height)} />
        </LitReward>
        {mvpReward.passRequired && <MvpRewardTag mvpReward={mvpReward} isFaded={isFaded} />}
      </View>
      <View style={[styles.amount, fading]}>
        {isCollected ? <ImageIcon type="CHECKED" height={vspt(9)} /> : <AmountText reward={mvpReward.reward} />}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  content: { flex: 1 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: vspt(6) },
  // Behind the picture, whose lower edge stands on it.
  plate: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: vspt(AMOUNT_HEIGHT),
    backgroundColor: 'rgba(4, 6, 34, 0.62)',
  },
  amount: {
    height: vspt(AMOUNT_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // Clear of large pictures.
    paddingTop: vspt(6),
    paddingHorizontal: hspt(6),
  },
  text: { ...text.h8, ...hardTextShadow, textShadowOffset: { width: 2 * hairline, height: 2 * hairline } },
  faded: { opacity: 0.5 },
  tag: { position: 'absolute', top: vspt(3), left: hspt(20), height: vspt(11.5), aspectRatio: 31 / 21 },
}));
