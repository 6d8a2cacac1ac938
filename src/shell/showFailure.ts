import { addModal, dispatch, getErrorMessage, ModalTypes, movesGate } from '../core';

/** Tells of a failure, unless it leads to a screen of its own. */
export const showFailure = (error: unknown) => {
  if (!movesGate(error)) dispatch(addModal({ type: ModalTypes.Error, data: { message: getErrorMessage(error) } }));
};
