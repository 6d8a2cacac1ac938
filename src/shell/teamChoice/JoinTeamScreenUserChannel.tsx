import { requestAccount, useAppSelector, useChannel, userChannel } from '../../core';
import { useIsInForeground } from '../../platform/useIsInForeground';
import { useConnection } from '../useConnection';

/** Tells when the player has a team: a captain has accepted him, or he has entered the game on another device. */
function UserChannelComponent() {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const isInForeground = useIsInForeground();
  const channelId = isInForeground ? userId : 0;
  useChannel(
    userChannel,
    channelId,
    { UserEventCreated: requestAccount },
    { whispers: { 'new-session': requestAccount }, onReturn: requestAccount },
  );
  return null;
}

export function JoinTeamScreenUserChannel() {
  return useConnection() && <UserChannelComponent />;
}
