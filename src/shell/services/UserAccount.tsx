import { useEffect, useRef } from 'react';
import { provideAccount } from '../../core';
import { AccountLoader } from './accountLoader';
import { AppStateMiddleware } from './AppStateMiddleware';

/** Keeps the player's account as the server knows it. */
export function UserAccount() {
  const loader = useRef<AccountLoader>(null);
  useEffect(() => {
    const own = new AccountLoader();
    loader.current = own;
    own.begin();
    const withdraw = provideAccount(own.request);
    return () => {
      withdraw();
      own.stop();
    };
  }, []);
  return <AppStateMiddleware onAppResume={() => loader.current?.refresh()} />;
}
