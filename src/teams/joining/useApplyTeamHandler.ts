import { useRef, useState } from 'react';
import {
  dispatch,
  readState,
  setTeamProfileConfirmApply,
  setTeamProfileTransferRequestPending,
  showRefusal,
  tellFailure,
} from '../../core';
import { applyToTeam, cancelApplication } from '../api';
import { isOnShow } from '../isOnShow';

const apply = async (teamId: number) => {
  const answer = await applyToTeam(teamId);
  if (!answer.success) return showRefusal(answer);
  if (!isOnShow(teamId)) return;
  dispatch(setTeamProfileConfirmApply(false));
  dispatch(setTeamProfileTransferRequestPending(true));
};

const cancel = async (teamId: number) => {
  const answer = await cancelApplication(teamId);
  if (!answer.success) return showRefusal(answer);
  if (!isOnShow(teamId)) return;
  dispatch(setTeamProfileTransferRequestPending(false));
};

/** Asks the captain of the team on show to take the player in, or takes the request back. */
export const useApplyTeamHandler = () => {
  const [isLoading, setIsLoading] = useState(false);
  const isBusy = useRef(false);

  const send = async (request: (teamId: number) => Promise<void>, name: string) => {
    const { id } = readState().teamProfile.team;
    if (isBusy.current || !id) return;
    isBusy.current = true;
    setIsLoading(true);
    await request(id).catch((error) => tellFailure(error, `teams/${id}/transfers/${name}`));
    isBusy.current = false;
    setIsLoading(false);
  };

  return { onApply: () => send(apply, 'apply'), onCancel: () => send(cancel, 'cancel'), isLoading };
};
