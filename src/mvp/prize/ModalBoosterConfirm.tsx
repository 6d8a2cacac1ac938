import { View } from 'react-native';
import {
  createStyles,
  dispatch,
  IMAGES,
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
import { collectTier } from '../api';
import { BOOSTERS, isBooster } from '../cards/rewardLooks';
import { setMvpBoosterCollected, setMvpBoosterToCollect, setMvpPreviousSeasonRewardCollected } from '../mvpModal.slice';

const activate = async (tier: number, isPrevious: boolean) => {
  try {
    const answer = await collectTier(tier, isPrevious);
    if (!answer.success) return showRefusal(answer);
    const { activeBooster } = answer;
    if (activeBooster) dispatch(setActiveBooster(activeBooster));
    if (isPrevious) dispatch(setMvpPreviousSeasonRewardCollected(tier));
    else dispatch(setMvpBoosterCollected({ tier, expiresIn: activeBooster?.expiresIn ?? 0 }));
  } catch (error) {
    tellFailure(error, 'mvp', { tier });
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
