import { Text, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { amountText } from '../../frame';
import type { LuckyTier } from '../../protocol';
import { hardTextShadow, ImageIcon, PictureBackground, Translation } from '../../ui';

/** The last tier's reward, in energy. */
export function GrandReward({ tier: { locked, reward } }: { tier: LuckyTier }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <PictureBackground
      name={locked ? 'bg_lucky_grand_reward_locked' : 'bg_lucky_grand_reward_active'}
      resizeMode="stretch"
      style={styles.banner}
    >
      <View style={styles.ribbon}>
        <Translation textStyles={styles.title}>GRAND PRIZE</Translation>
      </View>
      <ImageIcon type="GRAND_REWARD" height={vspt(22)} />
      <View style={styles.amount}>
        <Text style={styles.number}>{amountText(reward)}</Text>
        <ImageIcon type="ENERGY" height={vspt(9)} />
      </View>
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  banner: { width: '100%', height: vspt(50), alignItems: 'center', justifyContent: 'space-evenly' },
  ribbon: {
    paddingHorizontal: hspt(20),
    borderBottomLeftRadius: vspt(2),
    borderBottomRightRadius: vspt(2),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  title: { ...text.h7, ...hardTextShadow },
  amount: { flexDirection: 'row', alignItems: 'center' },
  number: { ...text.h6, ...hardTextShadow, marginRight: hspt(4) },
}));
