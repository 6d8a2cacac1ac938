import { requestAccount, useAppSelector, useChannel, userChannel } from '../../core';
import { useIsInForeground } from '../../platform/useIsInForeground';
import { useConnection } from '../useConnection';

/** Handles the live event that a captain has accepted the player. */
function UserChannelComponent() {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const isInForeground = useIsInForeground();
  const channelId = isInForeground ? userId : 0;
  useChannel(userChannel, channelId, { UserEventCreated: requestAccount }, { onReturn: requestAccount });
  return null;
}

export function JoinTeamScreenUserChannel() {
  return useConnection() && <UserChannelComponent />;
}
