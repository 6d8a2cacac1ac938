import { useEffect } from 'react';
import { useAppSelector } from '../core';
import { logOut } from './logOut';

function LogoutTrigger() {
  useEffect(() => {
    void logOut();
  }, []);
  return null;
}

/** Logs the player out whenever `forceLogout` asks for it. */
export function LogoutHandler() {
  return useAppSelector(({ navigation }) => navigation.forceLogout) && <LogoutTrigger />;
}
