import { useAppSelector } from '../../core';
import { useCloseWithMore } from '../../frame';

/** For a modal about what the pass would unlock: it closes when the player gets the pass. */
export const useCloseWithPass = () =>
  useCloseWithMore(useAppSelector(({ userAccount }) => Number(userAccount.hasMvpPass)));
