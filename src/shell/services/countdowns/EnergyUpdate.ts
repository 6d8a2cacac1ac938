import { PLAIN_ACADEMY_COHORT } from '../../../protocol';
import { ENERGY_REFILL_UNITS, secondsLeft, type UserAccount } from '../../../core';
import type { RootState } from '../../../store';
import { accountUpdate } from './accountUpdate';

const USUAL_REFILL_TIME = 3600;

const overdue = ({ nextEnergyIn, updatedAt }: UserAccount['energyData'], now: number) =>
  -secondsLeft(nextEnergyIn, updatedAt, now);

const isRefillDue = ({ userAccount, userProfile, time }: RootState) => {
  const { energyData, academyLevel } = userAccount;
  // No refills before two academies are finished.
  if (userProfile.testCohort === PLAIN_ACADEMY_COHORT && academyLevel < 3) return false;
  return energyData.energy < energyData.maxEnergy && overdue(energyData, time.now) >= 0;
};

/** Several refills may be due after a time in the background. */
const refill = ({ userAccount: { energyData }, time }: RootState) => {
  const period = energyData.refillTime || USUAL_REFILL_TIME;
  const late = overdue(energyData, time.now);
  const refills = Math.floor(late / period) + 1;
  return {
    energyData: {
      ...energyData,
      energy: Math.min(energyData.maxEnergy, energyData.energy + refills * ENERGY_REFILL_UNITS),
      nextEnergyIn: period - (late % period),
    },
  };
};

export const EnergyUpdate = accountUpdate(isRefillDue, refill);
