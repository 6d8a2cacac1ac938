import { View } from 'react-native';
import {
  AppAnalyticsEvents,
  AppAnalyticsEventsParams,
  createStyles,
  dispatch,
  logEvent,
  useAppSelector,
} from '../../core';
import { Button, type ButtonColor, PressGuard } from '../../ui';
import { setTeamProfileConfirmApply, setTeamProfileConfirmTransfer } from '../teamProfile.slice';
import { joinObstacle, type JoinObstacle } from './joinRule';
import { useApplyTeamHandler } from './useApplyTeamHandler';
import { useJoinTeamHandler } from './useJoinTeamHandler';

export interface JoinButtonProps {
  /** Called with the reason if the player cannot join. */
  onRefuse: (obstacle: JoinObstacle) => void;
}

interface ActionButtonProps {
  onPress: () => unknown;
  isLoading: boolean;
  color?: ButtonColor;
  /** Translated. */
  children: string;
}

function ActionButton({ children, ...button }: ActionButtonProps) {
  const styles = useStyles();
  return (
    <View>
      <Button {...button} propStyles={styles.button} captionStyles={styles.caption}>
        {children}
      </Button>
      <PressGuard key={children} />
    </View>
  );
}

/** For a team that anybody can join. */
export function JoinButton({ onRefuse }: JoinButtonProps) {
  const obstacle = useAppSelector(joinObstacle);
  const formerTeamId = useAppSelector(({ userAccount }) => userAccount.activeTeam?.id);
  const { onJoin, isLoading } = useJoinTeamHandler();

  const press = () => {
    if (obstacle) return onRefuse(obstacle);
    if (!formerTeamId) return onJoin();
    logEvent(AppAnalyticsEvents.LEFT_TEAM, { [AppAnalyticsEventsParams.TEAM_ID]: formerTeamId });
    dispatch(setTeamProfileConfirmTransfer(true));
  };

  return (
    <ActionButton onPress={press} isLoading={isLoading} color={obstacle ? 'disabled' : 'orange'}>
      JOIN
    </ActionButton>
  );
}

/** For a team whose captain approves new members. */
export function ApplyButton({ onRefuse }: JoinButtonProps) {
  const obstacle = useAppSelector(joinObstacle);
  const isPending = useAppSelector(({ teamProfile }) => teamProfile.transferRequestPending);
  const hasTeam = useAppSelector(({ userAccount }) => userAccount.activeTeam !== null);
  const { onApply, onCancel, isLoading } = useApplyTeamHandler();

  if (isPending) {
    return (
      <ActionButton onPress={onCancel} isLoading={isLoading} color="red">
        CANCEL
      </ActionButton>
    );
  }

  const press = () => {
    if (obstacle) return onRefuse(obstacle);
    return hasTeam ? dispatch(setTeamProfileConfirmApply(true)) : onApply();
  };

  return (
    <ActionButton onPress={press} isLoading={isLoading} color={obstacle ? 'disabled' : 'orange'}>
      APPLY
    </ActionButton>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  button: { width: hspt(90), height: vspt(14.5) },
  caption: text.h8,
}));
