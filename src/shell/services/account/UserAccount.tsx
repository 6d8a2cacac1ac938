import { useEffect, useRef } from 'react';
import { AppStateMiddleware } from './AppStateMiddleware';
import { keepAccount } from './keepAccount';

/** Keeps the player's account up to date. */
export function UserAccount() {
  const account = useRef<ReturnType<typeof keepAccount>>(null);
  useEffect(() => {
    const own = keepAccount();
    account.current = own;
    return own.close;
  }, []);
  return <AppStateMiddleware onAppResume={() => account.current?.comeBack()} />;
}
