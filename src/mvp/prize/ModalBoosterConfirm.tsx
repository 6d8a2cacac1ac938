import { View } from 'react-native';
import {
  awaitAccount,
  createStyles,
  dispatch,
  IMAGES,
  mayHaveCounted,
  readState,
  setActiveBooster,
  showRefusal,
  tellFailure,
  useAppDispatch,
  useAppSelector,
  useBusy,
  useScale,
} from '../../core';
import {
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  ModalBackdrop,
} from '../../frame';
import type { MvpReward } from '../../protocol';
import { AndroidBackPressEventCatcher, Button, ImageIcon, Translation } from '../../ui';
import { activateBooster } from '../api';
import { BOOSTERS, isBooster } from '../cards/rewardLooks';
import { setMvpBoosterCollected, setMvpBoosterToCollect, setMvpPreviousSeasonRewardCollected } from '../mvpModal.slice';

/** The answer may get lost, and the booster run all the same: before, there was none. */
const findBooster = async (error: unknown) => {
  if (!mayHaveCounted(error)) return null;
  await awaitAccount();
  return readState().userAccount.activeBooster;
};

const activate = async (tier: number, isPrevious: boolean) => {
  const show = (expiresIn = 0) => {
    if (isPrevious) dispatch(setMvpPreviousSeasonRewardCollected(tier));
    else dispatch(setMvpBoosterCollected({ tier, expiresIn }));
  };
  try {
    const answer = await activateBooster(tier, isPrevious);
    if (!answer.success) return showRefusal(answer);
    const { activeBooster } = answer;
    if (activeBooster) dispatch(setActiveBooster(activeBooster));
    show(activeBooster?.expiresIn);
  } catch (error) {
    const booster = await findBooster(error);
    if (booster) show(booster.expiresIn);
    else tellFailure(error, 'mvp', { tier });
  }
};

function BoosterDialog({ mvpReward: { reward, rewardTier } }: { mvpReward: MvpReward }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const dispatch = useAppDispatch();
  const isPrevious = useAppSelector(({ mvpModal }) => mvpModal.isMvpBoosterToCollectPreviousSeason);
  const close = () => dispatch(setMvpBoosterToCollect(null));
  const { isBusy, run: confirm } = useBusy(async () => {
    await activate(rewardTier, isPrevious);
    close();
  });
  if (!isBooster(reward)) return null;
  const { icon, effect } = BOOSTERS[reward.type];
  return (
    <ModalBackdrop>
      <AndroidBackPressEventCatcher onAndroidBackPress={close} />
      <CommonModalContainer>
        <CommonModalHeader title="NOTICE">
          <Translation textStyles={styles.text}>You can only use 1 Booster at a time</Translation>
        </CommonModalHeader>
        <CommonModalBgContainer bgUri={IMAGES.CONFIRM_BOOSTER_BG}>
          <ImageIcon type={icon} height="75%" />
        </CommonModalBgContainer>
        <CommonModalFooterContainer>
          <Translation textStyles={styles.text} icons={[{ type: effect, propStyles: { height: vspt(9) } }]}>
            Activate #icon# Booster now?
          </Translation>
          <View style={styles.buttons}>
            <Button color="grey" onPress={close} propStyles={styles.button}>
              NO
            </Button>
            <Button isLoading={isBusy} onPress={confirm} propStyles={styles.button}>
              YES
            </Button>
          </View>
        </CommonModalFooterContainer>
      </CommonModalContainer>
    </ModalBackdrop>
  );
}

/** A booster runs from the moment it is taken, so the player is asked. */
export function ModalBoosterConfirm() {
  const mvpReward = useAppSelector(({ mvpModal }) => mvpModal.mvpBoosterToCollect);
  return mvpReward && <BoosterDialog mvpReward={mvpReward} />;
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  text: text.p7,
  buttons: { flexDirection: 'row', columnGap: hspt(10), marginTop: vspt(10) },
  button: { width: hspt(146), height: vspt(23) },
}));
