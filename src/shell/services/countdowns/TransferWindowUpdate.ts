import { secondsLeft, TransferWindowStatuses } from '../../../core';
import type { RootState } from '../../../store';
import { accountUpdate } from './accountUpdate';

const { OPEN, CLOSED } = TransferWindowStatuses;

/** The usual lengths of a transfer window and of the time between two, in seconds; the next account answer corrects them. */
const OPEN_FOR = 172800;
const CLOSED_FOR = 777600;

const hasChanged = ({ userAccount: { transferWindow }, time }: RootState) => {
  const { status, startsIn, endsIn, updatedAt } = transferWindow;
  if (status === CLOSED) return secondsLeft(startsIn, updatedAt, time.now) <= 0;
  return status === OPEN && secondsLeft(endsIn, updatedAt, time.now) <= 0;
};

const nextWindow = ({ userAccount }: RootState) => ({
  transferWindow:
    userAccount.transferWindow.status === CLOSED
      ? { status: OPEN, endsIn: OPEN_FOR, startsIn: 0 }
      : { status: CLOSED, endsIn: 0, startsIn: CLOSED_FOR },
});

export const TransferWindowUpdate = accountUpdate(hasChanged, nextWindow);
