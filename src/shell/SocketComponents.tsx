import { TeamChat } from '../chat';
import { UserChannel } from './services';
import { useConnection } from './useConnection';

/** What happens to the player and his teams is heard on one device only. */
export function SocketComponents() {
  return (
    useConnection() && (
      <>
        <UserChannel />
        <TeamChat />
      </>
    )
  );
}
