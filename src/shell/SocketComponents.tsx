import { UserChannel } from './services';
import { useConnection } from './useConnection';

/** What happens to the player is heard on one device only. */
export function SocketComponents() {
  return useConnection() && <UserChannel />;
}
