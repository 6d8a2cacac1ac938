import { View } from 'react-native';
import {
  awaitAccount,
  createStyles,
  dispatch,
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

/** An answer may get lost, or refuse what was sent twice on its way, and the booster run all the same. */
const findBooster = async ({ reward }: MvpReward) => {
  await awaitAccount();
  const { activeBooster } = readState().userAccount;
  return activeBooster?.type === reward.type ? activeBooster : null;
};

const activate = async (mvpReward: MvpReward, isPrevious: boolean) => {
  const tier = mvpReward.rewardTier;
  const show = (expiresIn = 0) => {
    if (isPrevious) dispatch(setMvpPreviousSeasonRewardCollected(tier));
    else dispatch(setMvpBoosterCollected({ tier, expiresIn }));
  };
  try {
    const answer = await activateBooster(tier, isPrevious);
    if (answer.success) {
      if (answer.activeBooster) dispatch(setActiveBooster(answer.activeBooster));
      return show(answer.activeBooster?.expiresIn);
    }
    const running = await findBooster(mvpReward);
    if (running) show(running.expiresIn);
    else showRefusal(answer);
  } catch (error) {
    const running = mayHaveCounted(error) && (await findBooster(mvpReward));
    if (running) show(running.expiresIn);
    else tellFailure(error, 'mvp', { tier });
  }
};

function BoosterDialog({ mvpReward }: { mvpReward: MvpReward }) {
  const { reward } = mvpReward;
  const styles = useStyles();
  const { vspt } = useScale();
  const dispatch = useAppDispatch();
  const isPrevious = useAppSelector(({ mvpModal }) => mvpModal.isMvpBoosterToCollectPreviousSeason);
  const close = () => dispatch(setMvpBoosterToCollect(null));
  const { isBusy, run: confirm } = useBusy(async () => {
    await activate(mvpReward, isPrevious);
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
        <CommonModalBgContainer bgUri="special_season_bg_mvp_confirm_booster">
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
