import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { hairline, hardTextShadow, ImageIcon, LinearGradient, Translation } from '../../ui';

/** The reward for each friend who joins. */
export function InviteText({ isSmall = false }: { isSmall?: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const title = isSmall ? styles.smallTitle : styles.title;
  const reward = useAppSelector(({ userAccount }) => userAccount.friendsInvites.energyRewardAmount);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Translation textStyles={title}>GET</Translation>
        <Text style={title}>{`+${reward}`}</Text>
        <ImageIcon type="ENERGY" height={vspt(isSmall ? 11 : 14)} />
      </View>
      <Translation textStyles={styles.line} numberOfLines={1} adjustsFontSizeToFit>
        for every Facebook Friend that joins and reaches Level 10
      </Translation>
    </View>
  );
}

/** The filled part of the bar before the first friend, in percent. */
const SLIVER = 2.5;

/** The energy earned by inviting friends, out of the maximum. */
export function ProgressBar() {
  const styles = useStyles();
  const { current, max, energyRewardAmount } = useAppSelector(({ userAccount }) => userAccount.friendsInvites);
  const filled = max > 0 ? SLIVER + (100 - SLIVER) * Math.min(1, current / max) : 0;
  return (
    <View style={styles.progress}>
      <Text style={styles.count}>{`${current * energyRewardAmount}/${max * energyRewardAmount}`}</Text>
      <View style={styles.bar}>
        <LinearGradient
          colors={['rgb(255, 170, 60)', 'rgb(243, 105, 6)']}
          style={[styles.fill, { width: `${filled}%` }]}
        />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  block: { width: '100%', alignItems: 'center', paddingHorizontal: hspt(10) },
  row: { flexDirection: 'row', alignItems: 'center', gap: hspt(6) },
  title: { ...text.h3, ...hardTextShadow },
  smallTitle: { ...text.h5, ...hardTextShadow },
  line: { ...text.p7, ...hardTextShadow, textAlign: 'center' },
  progress: { width: '54%', alignItems: 'center', marginTop: vspt(3) },
  count: { ...text.h7, ...hardTextShadow },
  bar: {
    width: '100%',
    height: vspt(6),
    marginTop: vspt(1),
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'rgb(128, 145, 167)',
    borderRadius: vspt(3),
    backgroundColor: 'rgb(21, 22, 28)',
  },
  fill: { height: '100%', borderRadius: vspt(3) },
}));
