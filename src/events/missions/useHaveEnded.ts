import { useAppSelector } from '../../core';

/** Whether the missions have ended, while their rewards can still be collected. */
export const useHaveEnded = () => useAppSelector(({ missionsModal }) => missionsModal.missionsEndsIn > 0);
