import { requestAccount, useAppSelector, useChannel, userChannel } from '../../core';
import { useIsInForeground } from '../../platform/useIsInForeground';
import { useConnection } from '../useConnection';

/** Hears when a captain takes the player in. */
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
