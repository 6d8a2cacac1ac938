import { use, useEffect } from 'react';
import { Text, View } from 'react-native';
import {
  brontelEvents,
  carryOut,
  createStyles,
  dispatch,
  type Done,
  get,
  ModalTypes,
  openModal,
  readState,
  removeModalByType,
  showMessage,
  SOCIAL_PLATFORM_NAME,
  topModal,
  Unseen,
  updateAppAlerts,
  updateUserProfileItems,
  useAppSelector,
  useScale,
} from '../../core';
import { NewsTypes } from '../../protocol';
import { UserAvatar } from '../../emblems';
import { CloseModalButton, Dialog, RewardAmountContainer } from '../../frame';
import { hasFacebook } from '../../platform/facebook';
import { setItem } from '../../platform/storage';
import { hardTextShadow, ImageIcon } from '../../ui';
import { linkAccount } from '../api';
import { setAuthErrorMessage } from '../authScreen.slice';
import { LoginWithApple, LoginWithFacebook, LoginWithGoogle } from './LoginButtons';
import type { SocialPlatform } from './providers';
import type { OnToken } from './signIn';

type Linked = Done<Awaited<ReturnType<typeof linkAccount>>>;

const showLink = async (socialPlatform: SocialPlatform, { newsEventId = 0, profileId }: Partial<Linked> = {}) => {
  await setItem('socialPlatform', String(socialPlatform)).catch(() => undefined);
  dispatch(updateUserProfileItems({ socialPlatform }));
  if (newsEventId > 0) dispatch(updateAppAlerts({ lastNewsEventId: newsEventId }));
  const isWaiting = topModal(readState().modalSystem)?.type === ModalTypes.GuestLoginSync;
  dispatch(removeModalByType(ModalTypes.GuestLoginSync));
  // A player who has gone on meanwhile finds the reward in the news.
  if (isWaiting && newsEventId > 0) openModal({ type: ModalTypes.News });
  if (!profileId) return;
  const account = { id: profileId, platform: SOCIAL_PLATFORM_NAME[socialPlatform] ?? '' };
  void brontelEvents('associate_account', { account });
};

/** Links a guest's account to a provider, so that he can sign in on any device. */
const linkGuest: OnToken = async (socialPlatform, token) => {
  const { lastNewsEventId } = readState().alerts;
  const done = await carryOut({
    name: `link with ${SOCIAL_PLATFORM_NAME[socialPlatform]}`,
    request: () => linkAccount({ socialPlatform, ...token }),
    // The news announce the reward for it.
    hasHappened: async () =>
      (await get('news')).events.some(({ id, type }) => id > lastNewsEventId && type === NewsTypes.FACEBOOK),
    onLate: (answer) => void showLink(socialPlatform, answer),
  });
  if (done) await showLink(socialPlatform, done.answer);
};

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
