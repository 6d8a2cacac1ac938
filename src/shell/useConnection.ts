import { useEffect } from 'react';
import { dispatch, readState, setSocketOpened, TesselWS, useAppSelector } from '../core';

let connectedTeam = 0;

/** The server assigns a player to his teams when he connects: a new team needs a new connection. */
const connect = (teamId: number) => {
  if (teamId !== connectedTeam) TesselWS.disconnect();
  connectedTeam = teamId;
  TesselWS.connect();
  dispatch(setSocketOpened(!readState().common.multipleSession));
};

/** Opens the realtime connection. True while this is the device that plays. */
export const useConnection = () => {
  const teamId = useAppSelector(({ userProfile }) => userProfile.userTeamId);
  useEffect(() => connect(teamId), [teamId]);
  return useAppSelector(({ common }) => common.socketOpened);
};
