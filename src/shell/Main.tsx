import { LayoutComponents } from './LayoutComponents';
import { LogoutHandler } from './LogoutHandler';
import { SocketComponents } from './SocketComponents';

/** The game of a player with a team: what he sees, and what works for him unseen. */
export function Main() {
  return (
    <>
      <LayoutComponents />
      <SocketComponents />
      <LogoutHandler />
    </>
  );
}
