import { catchHandler, getErrorMessage, ModalTypes, movesGate, showError } from '../core';

export const tellFailure = (error: unknown, route: string) => {
  catchHandler(error, route);
  if (!movesGate(error)) showError({ type: ModalTypes.Error, data: { message: getErrorMessage(error) } });
};
