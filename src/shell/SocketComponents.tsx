import { useEffect } from 'react';
import { setSocketOpened, TesselWS, useAppDispatch } from '../core';

/** Opens the realtime connection and, as long as this device is the one that plays, the player's channels. */
export function SocketComponents() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void TesselWS.connect().then(() => dispatch(setSocketOpened(true)));
  }, [dispatch]);
  return null;
}
