import { use, useEffect } from 'react';
import { Text, View } from 'react-native';
import { createStyles, dispatch, showMessage, Unseen, useAppSelector, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { CloseModalButton, Dialog, RewardAmountContainer } from '../../frame';
import { hasFacebook } from '../../platform/facebook';
import { hardTextShadow, ImageIcon } from '../../ui';
import { setAuthErrorMessage } from '../authScreen.slice';
import { linkGuest } from './linkGuest';
import { LoginWithApple, LoginWithFacebook, LoginWithGoogle } from './LoginButtons';

/** Shows a provider's errors in the game's own dialog, once the player is there again. */
const useProviderErrors = () => {
  const error = useAppSelector(({ authScreen }) => authScreen.errorMessage);
  const isUnseen = use(Unseen);
  useEffect(() => {
    if (!error || isUnseen) return;
    dispatch(setAuthErrorMessage(null));
    showMessage(error);
  }, [error, isUnseen]);
};

export function ModalGuestLoginSync() {
  const styles = useStyles();
  const { hspt } = useScale();
  const avatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  const userName = useAppSelector(({ userProfile }) => userProfile.userName);
  useProviderErrors();
  return (
    <Dialog
      title="Save your progress"
      header={<CloseModalButton />}
      picture="bg_blured_field"
      scene={
        <>
          <UserAvatar avatar={avatar} height={hspt(96)} />
          <Text style={styles.name}>{userName}</Text>
        </>
      }
      footerStyles={styles.footer}
    >
      {hasFacebook && (
        <View style={styles.row}>
          <View style={styles.side} />
          <LoginWithFacebook isSmallButton onTokenRetreived={linkGuest} />
          <View style={styles.side}>
            <RewardAmountContainer propStyles={styles.reward}>
              <Text style={styles.amount}>75</Text>
              <ImageIcon type="ENERGY" />
            </RewardAmountContainer>
          </View>
        </View>
      )}
      <LoginWithGoogle isSmallButton onTokenRetreived={linkGuest} />
      <LoginWithApple isSmallButton onTokenRetreived={linkGuest} />
    </Dialog>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  name: { ...text.h7small, ...hardTextShadow, marginTop: hspt(5) },
  footer: { justifyContent: 'space-evenly' },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'center' },
  reward: { minWidth: hspt(80), marginTop: 0 },
  amount: text.h7,
}));
