import { dispatch, readState, tellFailure, useBusy } from '../../core';
import { applyToTeam, cancelApplication } from '../api';
import { isOnShow } from '../isOnShow';
import { refuse } from '../refuse';
import { setTeamProfileConfirmApply, setTeamProfileTransferRequestPending } from '../teamProfile.slice';

const apply = async (teamId: number) => {
  const answer = await applyToTeam(teamId);
  if (!answer.success) return refuse(answer);
  if (!isOnShow(teamId)) return;
  dispatch(setTeamProfileConfirmApply(false));
  dispatch(setTeamProfileTransferRequestPending(true));
};

const cancel = async (teamId: number) => {
  const answer = await cancelApplication(teamId);
  if (!answer.success) return refuse(answer);
  if (!isOnShow(teamId)) return;
  dispatch(setTeamProfileTransferRequestPending(false));
};

const send = async (request: (teamId: number) => Promise<void>, name: string) => {
  const { id } = readState().teamProfile.team;
  if (id) await request(id).catch((error) => tellFailure(error, `teams/${id}/transfers/${name}`));
};

/** Asks the captain of the team on show to take the player in, or takes the request back. */
export const useApplyTeamHandler = () => {
  const applying = useBusy(() => send(apply, 'apply'));
  const cancelling = useBusy(() => send(cancel, 'cancel'));
  return { onApply: applying.run, onCancel: cancelling.run, isLoading: applying.isBusy || cancelling.isBusy };
};
