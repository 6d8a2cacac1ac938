import { requestAccount, useAppSelector, useChannel, userChannel } from '../../core';
import { useIsInForeground } from '../../platform/useIsInForeground';
import type { UserChannelEvents } from '../../protocol';
import { useConnection } from '../useConnection';
import { restartWithTeam } from './restartWithTeam';

const APPLICATION_APPROVED = 9;

/** Hears when a captain takes the player in. */
function UserChannelComponent() {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const isInForeground = useIsInForeground();
  const hearEvent: (event: UserChannelEvents['UserEventCreated']) => void = ({ userEvent }) => {
    if (userEvent.type !== APPLICATION_APPROVED) return;
    void restartWithTeam({ ...userEvent.team, captainUserId: userEvent.captain?.id ?? 0 });
  };
  const channelId = isInForeground ? userId : 0;
  useChannel(userChannel, channelId, { UserEventCreated: hearEvent }, { onReturn: requestAccount });
  return null;
}

export function JoinTeamScreenUserChannel() {
  return useConnection() && <UserChannelComponent />;
}
