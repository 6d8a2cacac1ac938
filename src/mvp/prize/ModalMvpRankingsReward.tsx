import { acknowledgeEvent, createStyles, dispatch, type PictureName, useAppSelector } from '../../core';
import { CollectRewards, ConfettiAnimation, Dialog, Fans, ModalBackdrop, onStage, useCollect } from '../../frame';
import { setHomeScreenMvpAlerts } from '../../home';
import { CUP_TYPE } from '../../protocol';
import { hardTextShadow, Picture, Translation } from '../../ui';
import { type MvpModal, setMvpRankingsReward } from '../mvpModal.slice';

type Prize = NonNullable<MvpModal['mvpRankingsReward']>;

interface Place {
  text: string;
  gift: PictureName;
}

const FIFTH: Place = { text: 'Finished 5th in the MVP', gift: 'mvp_splash_gift_green' };
const PLACES: Partial<Record<number, Place>> = {
  1: { text: 'Won the MVP Trophy', gift: 'mvp_splash_gift_gold' },
  2: { text: 'Finished 2nd in the MVP', gift: 'mvp_splash_gift_silver' },
  3: { text: 'Finished 3rd in the MVP', gift: 'mvp_splash_gift_bronze' },
  4: { text: 'Finished 4th in the MVP', gift: 'mvp_splash_gift_green' },
};

function PrizeDialog({ prize: { id, competition, rewards } }: { prize: Prize }) {
  const styles = useStyles();
  const { text, gift } = PLACES[competition.giftType] ?? FIFTH;
  const close = () => {
    dispatch(setMvpRankingsReward(null));
  };
  const prize = useCollect({
    name: `MVP prize ${id}`,
    request: () => acknowledgeEvent(id),
    rewards,
    pause: 500,
    onPaid: () => dispatch(setHomeScreenMvpAlerts({ hasUncollectedRankingsReward: false })),
    close,
  });
  return (
    <ModalBackdrop>
      <Dialog
        {...onStage({ stage: 'mvp' })}
        title="MVP RANKING"
        mood="reward"
        picture="bg_mvp_ranking_rewards"
        scene={
          <>
            <Translation textStyles={styles.place}>{text}</Translation>
            <Picture name={gift} style={styles.gift} />
          </>
        }
        footerStyles={styles.footer}
      >
        <Fans stage="mvp" rewards={rewards} />
        <CollectRewards rewards={rewards} {...prize} />
      </Dialog>
      <ConfettiAnimation competitionType={CUP_TYPE} />
    </ModalBackdrop>
  );
}

/** The reward for a top place in the MVP rankings. */
export function ModalMvpRankingsReward() {
  const prize = useAppSelector(({ mvpModal }) => mvpModal.mvpRankingsReward);
  return prize && <PrizeDialog prize={prize} />;
}

const useStyles = createStyles(({ vspt, text }) => ({
  place: { ...text.h6small, ...hardTextShadow, marginBottom: vspt(4) },
  gift: { height: '64%' },
  footer: { height: 'auto', paddingVertical: vspt(8) },
}));
