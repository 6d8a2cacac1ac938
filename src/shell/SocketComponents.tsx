import { useEffect } from 'react';
import { setSocketOpened, TesselWS, useAppDispatch, useAppSelector } from '../core';
import { UserChannel } from './services';

/** Opens the realtime connection and, as long as this device is the one that plays, the player's channels. */
export function SocketComponents() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ common }) => common.socketOpened);
  useEffect(() => {
    void TesselWS.connect().then(() => dispatch(setSocketOpened(true)));
  }, [dispatch]);
  return isOpen && <UserChannel />;
}
