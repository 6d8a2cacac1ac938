import { awaitAccount } from './account';
import { addModal, ModalTypes } from '../slices/modalSystem';
import { dispatch, readState } from '../state';

/** The level of the last celebration: several looks may wait while one level is reached. */
let celebrated = 0;

/**
 * For a POST whose answer was lost: the account shows what it has brought, and does not say when that
 * was a new level. It is celebrated all the same; what it has paid is in the balances. Ends with whether the account is new.
 */
export const lookForGains = async () => {
  const { level } = readState().userAccount.levelData;
  celebrated = Math.min(celebrated, level);
  const isNew = await awaitAccount();
  const { levelData, reachedLevels } = readState().userAccount;
  const isUntold = level > 0 && levelData.level > Math.max(level, celebrated) && !reachedLevels.length;
  if (isUntold) {
    celebrated = levelData.level;
    dispatch(addModal({ type: ModalTypes.LevelUp }));
  }
  return isNew;
};
