import { useAppSelector, useChannel, userChannel } from '../../core';
import { useIsInForeground } from '../../platform/useIsInForeground';
import { useConnection } from '../useConnection';
import { enterTeam } from './enterTeam';

const APPLICATION_APPROVED = 9;

/** Hears when a captain takes the player in. */
function UserChannelComponent() {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const isInForeground = useIsInForeground();
  useChannel(userChannel, isInForeground ? userId : 0, {
    UserEventCreated: ({ userEvent }) => {
      if (userEvent.type !== APPLICATION_APPROVED) return;
      void enterTeam({ ...userEvent.team, captainUserId: userEvent.captain.id });
    },
  });
  return null;
}

export function JoinTeamScreenUserChannel() {
  return useConnection() && <UserChannelComponent />;
}
