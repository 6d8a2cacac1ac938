import { useSyncedWithFacebook } from '../../core';
import { askForFriends, connectFacebook } from './connectFacebook';
import { FacebookStep } from './FacebookStep';
import { FriendsList } from './FriendsList';

interface FriendsBodyProps {
  hasFriendsPermission: boolean;
  setHasFriendsPermission: (hasPermission: boolean) => void;
}

type StepProps = Pick<FriendsBodyProps, 'setHasFriendsPermission'>;

function SyncWithFacebook({ setHasFriendsPermission }: StepProps) {
  return <FacebookStep label="CONNECT" onPress={() => connectFacebook(() => setHasFriendsPermission(true))} />;
}

function RequestFriendsPermission({ setHasFriendsPermission }: StepProps) {
  return (
    <FacebookStep
      text="Hoopvale doesn't have access to your friends list"
      label="GRANT ACCESS"
      onPress={() => askForFriends(() => setHasFriendsPermission(true))}
    />
  );
}

/** The friends, or the step on Facebook that is still missing. */
export function FriendsBody({ hasFriendsPermission, setHasFriendsPermission }: FriendsBodyProps) {
  const isSynced = useSyncedWithFacebook();
  if (!isSynced) return <SyncWithFacebook setHasFriendsPermission={setHasFriendsPermission} />;
  if (hasFriendsPermission) return <FriendsList />;
  return <RequestFriendsPermission setHasFriendsPermission={setHasFriendsPermission} />;
}
