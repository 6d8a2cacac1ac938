import { Text, View } from 'react-native';
import { createStyles, shortNumber, useScale } from '../../core';
import { largeRewardIcon, spokenReward, SteelPlate } from '../../frame';
import type { Reward, RewardType } from '../../protocol';
import { ImageIcon, Picture } from '../../ui';
import { MvpPassBottomBar } from './MvpPassFooter';
import { MvpPassFrame } from './MvpPassFrame';
import { useCloseWithPass } from './useCloseWithPass';

const ROWS: readonly (readonly RewardType[])[] = [
  ['skill', 'hardCurrency'],
  ['possession', 'levelUp'],
];

function Total({ type, amount, isLarge = false }: Reward & { isLarge?: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View accessible accessibilityLabel={spokenReward({ type, amount })} style={styles.total}>
      <ImageIcon type={largeRewardIcon(type)} height={vspt(isLarge ? 19 : 15)} propStyles={styles.icon} />
      <SteelPlate propStyles={isLarge ? styles.energySum : styles.sum}>
        <Text style={styles.text}>{`+${shortNumber(amount)}`}</Text>
      </SteelPlate>
    </View>
  );
}

/** The total of the reached rewards that the pass would unlock. */
export function ModalMvpPassTotalRewards({ rewards }: { rewards: readonly Reward[] }) {
  const styles = useStyles();
  useCloseWithPass();
  const totalOf = (type: RewardType) =>
    rewards.reduce((sum, reward) => (reward.type === type ? sum + reward.amount : sum), 0);
  return (
    <MvpPassFrame headline="UNLOCK <b>MVP PASS</b> REWARDS">
      <View style={styles.list}>
        <Picture name="shop_energy_pack_6" style={styles.energy} />
        <Total type="energy" amount={totalOf('energy')} isLarge />
        {ROWS.map((types) => (
          <View key={types[0]} style={styles.row}>
            {types.map((type) => {
              const amount = totalOf(type);
              return amount > 0 && <Total key={type} type={type} amount={amount} />;
            })}
          </View>
        ))}
      </View>
      <MvpPassBottomBar />
    </MvpPassFrame>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  list: { width: '100%', alignItems: 'center', rowGap: vspt(6), paddingBottom: vspt(9) },
  energy: { height: vspt(36) },
  total: { flexDirection: 'row', alignItems: 'center' },
  icon: { zIndex: 1, marginRight: -hspt(14) },
  energySum: { width: hspt(170) },
  sum: { width: hspt(130) },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  text: text.h7small,
}));
