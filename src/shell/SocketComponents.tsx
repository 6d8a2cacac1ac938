import { TeamChat } from '../chat';
import { UserChannel } from './services/account/UserChannel';
import { useConnection } from './useConnection';

/** Live events for the player and his teams; only on the device that plays. */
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
