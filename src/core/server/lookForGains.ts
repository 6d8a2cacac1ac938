import { awaitAccount } from './account';
import { addModal, ModalTypes } from '../slices/modalSystem';
import { dispatch, readState } from '../state';

/**
 * For a deed that may have counted though nobody has said so: the account shows what it has brought, and does not say when that
 * was a new level. It is celebrated all the same; what it has paid is in the balances. Ends with whether the account is new.
 */
export const lookForGains = async () => {
  const { level } = readState().userAccount.levelData;
  const isNew = await awaitAccount();
  const { levelData, reachedLevels } = readState().userAccount;
  const isUntold = level > 0 && levelData.level > level && !reachedLevels.length;
  if (isUntold) dispatch(addModal({ type: ModalTypes.LevelUp }));
  return isNew;
};
