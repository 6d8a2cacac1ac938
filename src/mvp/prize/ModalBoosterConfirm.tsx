import { View } from 'react-native';
import {
  isDoneInAccount,
  carryOut,
  createStyles,
  dispatch,
  readState,
  setActiveBooster,
  useAppSelector,
  useBusy,
  useScale,
} from '../../core';
import { Dialog, DialogButton, ModalBackdrop, rewardKind } from '../../frame';
import type { MvpReward } from '../../protocol';
import { AndroidBackPressEventCatcher, ImageIcon, Translation } from '../../ui';
import { activateBooster } from '../api';
import { BOOSTERS, isBooster } from '../cards/rewardLooks';
import { setMvpBoosterCollected, setMvpBoosterToCollect, setMvpPreviousSeasonRewardCollected } from '../mvpModal.slice';

const runningBooster = () => readState().userAccount.activeBooster;

const activate = async ({ rewardTier: tier, reward }: MvpReward, isPrevious: boolean) => {
  const done = await carryOut({
    name: `booster of MVP tier ${tier}${isPrevious ? ' of the previous season' : ''}`,
    request: () => activateBooster(tier, isPrevious),
    hasHappened: (isAccountNew) => isDoneInAccount(runningBooster()?.type === reward.type, isAccountNew),
  });
  if (!done) return;
  if (done.answer?.activeBooster) dispatch(setActiveBooster(done.answer.activeBooster));
  if (isPrevious) dispatch(setMvpPreviousSeasonRewardCollected(tier));
  else dispatch(setMvpBoosterCollected({ tier, expiresIn: runningBooster()?.expiresIn ?? 0 }));
};

function BoosterDialog({ mvpReward }: { mvpReward: MvpReward }) {
  const { reward } = mvpReward;
  const styles = useStyles();
  const { vspt } = useScale();
  const isPrevious = useAppSelector(({ mvpModal }) => mvpModal.isMvpBoosterToCollectPreviousSeason);
  const close = () => {
    // The player may have opened the question for another booster meanwhile.
    if (readState().mvpModal.mvpBoosterToCollect === mvpReward) dispatch(setMvpBoosterToCollect(null));
  };
  const { isBusy, run: confirm } = useBusy(async () => {
    await activate(mvpReward, isPrevious);
    close();
  });
  if (!isBooster(reward)) return null;
  const { icon, effect } = BOOSTERS[reward.type];
  return (
    <ModalBackdrop>
      <AndroidBackPressEventCatcher onAndroidBackPress={close} />
      <Dialog
        title="NOTICE"
        header={<Translation textStyles={styles.text}>You can only use 1 Booster at a time</Translation>}
        picture="special_season_bg_mvp_confirm_booster"
        scene={<ImageIcon type={icon} height="75%" />}
      >
        <Translation
          textStyles={styles.text}
          icons={[{ type: rewardKind(effect).icon, propStyles: { height: vspt(9) } }]}
        >
          Activate #icon# Booster now?
        </Translation>
        <View style={styles.buttons}>
          <DialogButton color={isBusy ? 'disabled' : 'grey'} isDisabled={isBusy} onPress={close}>
            NO
          </DialogButton>
          <DialogButton isLoading={isBusy} onPress={confirm}>
            YES
          </DialogButton>
        </View>
      </Dialog>
    </ModalBackdrop>
  );
}

/** Asks for confirmation, since a booster's time starts when it is collected. */
export function ModalBoosterConfirm() {
  const mvpReward = useAppSelector(({ mvpModal }) => mvpModal.mvpBoosterToCollect);
  return mvpReward && <BoosterDialog mvpReward={mvpReward} />;
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  text: text.p7,
  buttons: { flexDirection: 'row', columnGap: hspt(10), marginTop: vspt(10) },
}));
