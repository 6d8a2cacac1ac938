import { useAppSelector } from '../../core';
import { PlayerLayout, type PlayerLayoutProps } from '../../flip';
import { TRAINING_TYPES, type TrainingPlayer } from '../../protocol';
import { TOP_COURT } from '../places';

interface TrainingFigureProps extends Omit<PlayerLayoutProps, 'player'> {
  player: TrainingPlayer;
  /** A player of the court above. */
  nextCourtPlyer?: boolean;
}

/** A player's figure. His place turns red when his court is the next to close. */
export function TrainingFigure({ player, nextCourtPlyer = false, ...props }: TrainingFigureProps) {
  const isOnline = useAppSelector(({ onlineUsers }) => onlineUsers.trainingOnlineUsers.includes(player.user.id));
  const isFinished = useAppSelector(({ trainingScreen }) => trainingScreen.training.finished === true);
  const hasPositionAlert = useAppSelector(({ trainingScreen }) => {
    const { training, userStatus, isTrainingNotStarted } = trainingScreen;
    const court = userStatus.courtNumber + (nextCourtPlyer ? 1 : 0);
    if (isTrainingNotStarted || training.id === undefined || training.type === TRAINING_TYPES.QUALIFIER) return false;
    return court < TOP_COURT && training.round >= court;
  });
  return (
    <PlayerLayout
      {...props}
      player={player}
      isOnline={isOnline}
      hasPositionAlert={hasPositionAlert}
      hasBall={props.isCurrentPlayer && !isFinished}
      hasOpenProfile={false}
    />
  );
}
