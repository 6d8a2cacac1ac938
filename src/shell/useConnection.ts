import { useEffect } from 'react';
import { setSocketOpened, TesselWS, useAppDispatch, useAppSelector } from '../core';

/** Opens the realtime connection; true as long as this device is the one that plays. */
export const useConnection = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void TesselWS.connect().then(() => dispatch(setSocketOpened(true)));
  }, [dispatch]);
  return useAppSelector(({ common }) => common.socketOpened);
};
