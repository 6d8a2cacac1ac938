import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { hardTextShadow, ImageIcon, Translation } from '../../ui';
import { InviteButton } from '../invite/InviteButton';
import { InviteText, ProgressBar } from '../invite/inviteProgress';

function MaxRewardReached() {
  const styles = useStyles();
  const { vspt } = useScale();
  const { max, energyRewardAmount } = useAppSelector(({ userAccount }) => userAccount.friendsInvites);
  return (
    <View style={styles.reached}>
      <Translation textStyles={styles.text}>Bonus received</Translation>
      <Text style={styles.text}>{`+${max * energyRewardAmount}`}</Text>
      <ImageIcon type="ENERGY" height={vspt(11)} />
    </View>
  );
}

/** The rewards for inviting friends; only a short text while there is no list of them. */
export function HeaderInfo({ hasFriendsList }: { hasFriendsList: boolean }) {
  const styles = useStyles();
  const isMaxReached = useAppSelector(
    ({ userAccount: { friendsInvites } }) => friendsInvites.current === friendsInvites.max,
  );
  if (!hasFriendsList) {
    return (
      <View style={styles.info}>
        <Translation textStyles={styles.text} numberOfLines={3} adjustsFontSizeToFit>
          PLAY WITH FRIENDS AND EARN FREE ENERGY
        </Translation>
      </View>
    );
  }
  if (isMaxReached) {
    return (
      <View style={styles.friends}>
        <MaxRewardReached />
        <InviteButton />
      </View>
    );
  }
  return (
    <View style={styles.friends}>
      <InviteText isSmall />
      <View style={styles.row}>
        <View style={styles.progress}>
          <ProgressBar />
        </View>
        <InviteButton />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  // Between the faces of the header's picture.
  info: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: hspt(112) },
  friends: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  text: { ...text.h6, ...hardTextShadow, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  progress: { width: hspt(200), alignItems: 'center' },
  reached: { flexDirection: 'row', alignItems: 'center', gap: hspt(6) },
}));
