import { addModal, dispatch, getErrorMessage, ModalTypes, movesGate } from '../core';

export const showFailure = (error: unknown) => {
  if (!movesGate(error)) dispatch(addModal({ type: ModalTypes.Error, data: { message: getErrorMessage(error) } }));
};
