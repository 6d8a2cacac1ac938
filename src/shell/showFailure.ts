import { isAxiosError } from 'axios';
import { addModal, dispatch, getErrorMessage, ModalTypes } from '../core';

/** Statuses that lead to a screen of their own. */
const GATE_STATUSES: readonly (number | undefined)[] = [401, 403, 426, 503];

export const showFailure = (error: unknown) => {
  if (isAxiosError(error) && GATE_STATUSES.includes(error.response?.status)) return;
  dispatch(addModal({ type: ModalTypes.Error, data: { message: getErrorMessage(error) } }));
};
