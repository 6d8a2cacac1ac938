import { ScrollView, Text, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles, useScale } from '../../core';
import { amountText, CommonModalBgContainer, largeRewardIcon, LitReward, rewardKind, spokenReward } from '../../frame';
import type { Reward } from '../../protocol';
import { hairline, ImageIcon, LinearGradient, Picture, SteelLight } from '../../ui';
import { PASS_EDGE, PassIcon } from '../cards/containers';
import { useHasRewardTag } from '../cards/RewardCardContent';
import { FooterEnergyInfo, MvpPassBottomBar } from './MvpPassFooter';
import { MvpPassFrame } from './MvpPassFrame';
import { useCloseWithPass } from './useCloseWithPass';

function RewardCard({ reward }: { reward: Reward }) {
  const styles = useStyles();
  const { vspt, aspectRatioScale } = useScale();
  return (
    <LinearGradient {...PASS_EDGE} style={styles.card} accessible accessibilityLabel={spokenReward(reward)}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.face}>
        <SteelLight />
        <Picture name="reward_glow_gold" resizeMode="stretch" style={styles.glow} />
        <LitReward light={rewardKind(reward.type).light} hasRays>
          <ImageIcon type={largeRewardIcon(reward.type)} height={vspt(16) * aspectRatioScale} />
        </LitReward>
        {useHasRewardTag(reward.type) && <Picture name="icon_mvp_reward_tag" style={styles.tag} />}
        <View style={styles.amount}>
          <Text style={styles.text}>{`${amountText(reward)} `}</Text>
          <ImageIcon type={rewardKind(reward.type).icon} height={vspt(7)} />
        </View>
        <PassIcon hasMvpPass={false} />
      </LinearGradient>
    </LinearGradient>
  );
}

/** The reached rewards that the pass would unlock, the latest first. */
export function ModalMvpPassLockedRewards({ rewards }: { rewards: readonly Reward[] }) {
  const styles = useStyles();
  useCloseWithPass();
  return (
    <MvpPassFrame headline="UNLOCK THESE <b>REWARDS NOW</b>">
      <CommonModalBgContainer bgUri="bg_mvp_pass_locked_rewards">
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.window}
          contentContainerStyle={styles.list}
        >
          {rewards.toReversed().map((reward, index) => (
            <RewardCard key={index} reward={reward} />
          ))}
        </ScrollView>
      </CommonModalBgContainer>
      <FooterEnergyInfo />
      <MvpPassBottomBar />
    </MvpPassFrame>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  window: { width: '100%' },
  list: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: hspt(5),
    paddingHorizontal: hspt(10),
  },
  card: { width: hspt(120), aspectRatio: 1.3, padding: hairline, borderRadius: vspt(2) },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: vspt(8),
    overflow: 'hidden',
    borderRadius: vspt(2),
  },
  glow: { position: 'absolute', right: 0, bottom: 0, left: 0, width: '100%', height: '40%' },
  tag: { position: 'absolute', top: vspt(3), left: hspt(16), height: vspt(11.5) },
  amount: { position: 'absolute', bottom: vspt(2), flexDirection: 'row', alignItems: 'center' },
  text: text.h8,
}));
