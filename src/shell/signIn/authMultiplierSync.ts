import { changeMaxMultiplier, changeMultiplier, dispatch } from '../../core';
import { multiGet } from '../../platform/storage';

/** Restores the multiplier that this player has chosen on this device. */
export const authMultiplierSync = async (userId: number) => {
  const [multiplier, maxMultiplier] = await multiGet([`multiplier_${userId}`, `maxMultiplier_${userId}`]);
  if (Number(multiplier)) dispatch(changeMultiplier(Number(multiplier)));
  if (Number(maxMultiplier)) dispatch(changeMaxMultiplier(Number(maxMultiplier)));
};
