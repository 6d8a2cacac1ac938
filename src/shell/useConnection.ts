import { useEffect } from 'react';
import { dispatch, readState, setSocketOpened, TesselWS, useAppSelector } from '../core';

let connectedTeam = 0;

/** The server looks up a player's teams when he connects: with another team he does so anew. */
const connect = async (teamId: number) => {
  if (teamId !== connectedTeam) TesselWS.disconnect();
  connectedTeam = teamId;
  await TesselWS.connect();
  dispatch(setSocketOpened(!readState().common.multipleSession));
};

/** Opens the realtime connection; true as long as this device is the one that plays. */
export const useConnection = () => {
  const teamId = useAppSelector(({ userProfile }) => userProfile.userTeamId);
  useEffect(() => {
    void connect(teamId);
  }, [teamId]);
  return useAppSelector(({ common }) => common.socketOpened);
};
