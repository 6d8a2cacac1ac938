import { createStyles, dispatch, useAppSelector, useLoad, useValentinesSeasonAsset } from '../../core';
import {
  CollectButton,
  ConfettiAnimation,
  Dialog,
  Fans,
  LoadedDialog,
  onStage,
  RewardRow,
  useCollect,
  useCloseModal,
} from '../../frame';
import { setHomeScreenMvpAlerts, setHomeScreenTrainingCollected } from '../../home';
import { type GetRoutes, type HomeTraining, type Id, type Reward, TRAINING_TYPES } from '../../protocol';
import { GlowAlert, hardTextShadow, Picture, Translation } from '../../ui';
import { collectTrainingReward, getTrainingReward } from '../api';

const LAST_MEDAL = 3;

type FinishedTraining = Pick<HomeTraining, 'id' | 'type' | 'position'>;
type TrainingRewards = GetRoutes['training/:id/training-reward'];

function ModalAction({ trainingId, rewards }: { trainingId: Id; rewards: readonly Reward[] }) {
  const styles = useStyles();
  const collecting = useCollect({
    name: `training ${trainingId}`,
    request: () => collectTrainingReward(trainingId),
    rewards: rewards.filter(({ type }) => type !== 'mvpPoints'),
    onPaid: (answer) => {
      dispatch(setHomeScreenTrainingCollected(trainingId));
      if (answer?.mvpAlerts) dispatch(setHomeScreenMvpAlerts(answer.mvpAlerts));
    },
    close: useCloseModal(),
    isGone: useAppSelector(
      ({ homeScreen }) => !homeScreen.trainings.some(({ id, hasReward }) => id === trainingId && hasReward),
    ),
  });
  return <CollectButton {...collecting} propStyles={styles.collect} />;
}

function MvpPointsInfo() {
  const styles = useStyles();
  return (
    <GlowAlert propStyles={styles.note}>
      <Translation textStyles={styles.noteText}>
        The MVP points were added automatically in the Rewards and Ranking
      </Translation>
    </GlowAlert>
  );
}

function Rewards({ training, answer }: { training: FinishedTraining; answer: TrainingRewards }) {
  const styles = useStyles();
  const { id, type, position = 0 } = training;
  const eventPicture = useValentinesSeasonAsset('bg_trainings_event_reward');
  const { rewards = [], mvpPointsCollected } = answer;
  const isWithoutMedal = position > LAST_MEDAL;
  return (
    <>
      <Dialog
        title="Training"
        mood={isWithoutMedal ? 'news' : 'reward'}
        {...(!isWithoutMedal && onStage({ stage: 'blue', team: 'heroes_training' }))}
        header={
          position > 0 && (
            <Translation textStyles={styles.position} values={{ number: position }}>
              Position: #number#
            </Translation>
          )
        }
        picture={type === TRAINING_TYPES.REGULAR ? 'bg_mvp_ranking_rewards' : eventPicture}
        scene={
          <Picture
            name={isWithoutMedal ? 'daily_reward_skill_large' : 'daily_reward_skill_mega'}
            resizeMode="contain"
            style={styles.picture}
          />
        }
      >
        {!isWithoutMedal && <Fans stage="blue" rewards={rewards} />}
        <Translation textStyles={styles.title}>Rewards:</Translation>
        <RewardRow rewards={rewards} />
        <ModalAction trainingId={id} rewards={rewards} />
      </Dialog>
      {mvpPointsCollected && <MvpPointsInfo />}
      {position === 1 && <ConfettiAnimation />}
    </>
  );
}

/** The reward for the player's final place in a training. */
export function ModalTrainingRewards({ training }: { training: FinishedTraining }) {
  // The id of the player's own qualifier is 0, for which nothing would be loaded.
  const load = useLoad(`training ${training.id}`, { request: () => getTrainingReward(training.id) });
  return (
    <LoadedDialog load={load} close={useCloseModal()}>
      {(answer) => <Rewards training={training} answer={answer} />}
    </LoadedDialog>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  position: { ...text.p7small, ...hardTextShadow },
  picture: { width: '100%', height: '100%' },
  title: { ...text.p7, marginTop: vspt(2) },
  collect: { marginTop: vspt(5), marginBottom: vspt(8) },
  note: { width: '89%', height: vspt(18), marginTop: vspt(5) },
  noteText: { ...text.p8small, textAlign: 'left' },
}));
