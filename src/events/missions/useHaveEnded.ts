import { useAppSelector } from '../../core';

/** The missions are over, and what they have won can still be collected. */
export const useHaveEnded = () => useAppSelector(({ missionsModal }) => missionsModal.missionsEndsIn > 0);
