import { carryOut, dispatch, readState, useBusy } from '../../core';
import { applyToTeam, cancelApplication, getSquad } from '../api';
import { isOnShow } from '../isOnShow';
import { refuse } from '../refuse';
import { setTeamProfileConfirmApply, setTeamProfileTransferRequestPending } from '../teamProfile.slice';

const ask = async (isApplying: boolean) => {
  const { id } = readState().teamProfile.team;
  if (!id) return;
  const done = await carryOut({
    name: `${isApplying ? 'apply to' : 'withdraw from'} team ${id}`,
    sets: `application to team ${id}`,
    request: () => (isApplying ? applyToTeam : cancelApplication)(id),
    hasHappened: async () => (await getSquad(id)).transferRequestPending === isApplying,
    complain: refuse,
  });
  if (!done || !isOnShow(id)) return;
  dispatch(setTeamProfileConfirmApply(false));
  dispatch(setTeamProfileTransferRequestPending(isApplying));
};

/** Applies to the open team, or withdraws the application. */
export const useApplyTeamHandler = () => {
  const { isBusy: isLoading, run } = useBusy(ask);
  return { onApply: () => run(true), onCancel: () => run(false), isLoading };
};
