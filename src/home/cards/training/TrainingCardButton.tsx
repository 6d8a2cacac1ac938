import { Text } from 'react-native';
import { createStyles, ModalTypes, openModal } from '../../../core';
import { type HomeTraining, TRAINING_TYPES } from '../../../protocol';
import { CardButton } from '../cardParts';
import { StartStatus } from '../StartStatus';

const PLAYERS = 50;

type TrainingButtonStatusProps = Pick<HomeTraining, 'finished' | 'position'> & { startAt: string };

/** The training's result, its live status or its start. */
export function TrainingButtonStatus({ startAt, finished, position }: TrainingButtonStatusProps) {
  const styles = useStyles();
  if (!finished) return <StartStatus datetime={startAt} />;
  return (
    <Text style={styles.place}>
      #{position ?? '-'}/<Text style={styles.players}>{PLAYERS}</Text>
    </Text>
  );
}

interface TrainingCardButtonProps {
  training: HomeTraining;
  onOpen: () => void;
}

export function TrainingCardButton({ training, onOpen }: TrainingCardButtonProps) {
  const { type, finished, hasReward, position, startAt } = training;
  if (hasReward) {
    return (
      <CardButton color="green" onPress={() => openModal({ type: ModalTypes.TrainingRewards, data: { training } })}>
        COLLECT
      </CardButton>
    );
  }
  if (type === TRAINING_TYPES.QUALIFIER) return <CardButton onPress={onOpen}>TRAIN</CardButton>;
  return (
    <CardButton color={finished ? 'grey' : 'orange'} onPress={onOpen}>
      <TrainingButtonStatus startAt={startAt.datetime} finished={finished} position={position} />
    </CardButton>
  );
}

const useStyles = createStyles(({ text }) => ({ place: text.h5, players: text.p5 }));
