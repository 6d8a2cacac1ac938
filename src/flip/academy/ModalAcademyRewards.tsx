import {
  AppAnalyticsEvents,
  createStyles,
  dispatch,
  logEvent,
  numberToRoman,
  readState,
  useAppSelector,
  useScale,
} from '../../core';
import { CollectButton, Dialog, RewardRow, useCloseModal, useCollect } from '../../frame';
import { setHomeScreenAcademies, setHomeScreenAcademyCollected } from '../../home';
import type { HomeAcademy, Reward } from '../../protocol';
import { AcademyIcon, hardTextShadow, Translation } from '../../ui';
import { collectAcademy } from './api';

const LAST_ACADEMY = 3;
const NOTHING: Reward = { type: 'skill', amount: 0 };

/** Home must no longer offer this reward. */
const finishAcademy = (academyId: number, reached: number) => {
  if (reached > LAST_ACADEMY) {
    logEvent(AppAnalyticsEvents.FTUE_FINISHED);
    dispatch(setHomeScreenAcademies([]));
  } else {
    logEvent(`academy_${reached}_finished`);
    dispatch(setHomeScreenAcademyCollected(academyId));
  }
};

function ModalAction({ academyId, reward }: { academyId: number; reward: Reward }) {
  const styles = useStyles();
  const collecting = useCollect({
    name: `academy ${academyId}`,
    request: () => collectAcademy(academyId),
    rewards: [reward],
    balances: ({ levelData, academyLevel }) => [{ levelData, academyLevel }],
    // If the answer was lost, the account has the new level.
    onPaid: () => finishAcademy(academyId, readState().userAccount.academyLevel),
    close: useCloseModal(),
    isGone: useAppSelector(
      ({ homeScreen }) => !homeScreen.academies.some(({ id, collected }) => id === academyId && !collected),
    ),
  });
  return <CollectButton {...collecting} propStyles={styles.collect} />;
}

/** Congratulates on a finished academy and pays its reward. */
export function ModalAcademyRewards({ academy }: { academy: Pick<HomeAcademy, 'id' | 'level' | 'reward'> }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { id, level, reward = NOTHING } = academy;
  return (
    <Dialog
      title="CONGRATULATIONS"
      mood="reward"
      picture="bg_match_rewards"
      scene={
        <>
          <AcademyIcon academyLevel={level} height={vspt(41)} propStyles={styles.icon} />
          <Translation textStyles={styles.text} values={{ level: numberToRoman(level) }}>
            {'You finished <b>ACADEMY #level#</b>'}
          </Translation>
          <Translation textStyles={[styles.text, styles.second]}>Keep going!</Translation>
        </>
      }
    >
      <Translation textStyles={styles.title}>Reward:</Translation>
      <RewardRow rewards={[reward]} />
      <ModalAction academyId={id} reward={reward} />
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  icon: { marginBottom: vspt(3) },
  text: { ...text.p7, ...hardTextShadow },
  second: { marginTop: vspt(1) },
  title: { ...text.p7, marginTop: vspt(2) },
  collect: { marginTop: vspt(5), marginBottom: vspt(8) },
}));
