import { isAxiosError, isCancel } from 'axios';
import type { FailureBody } from '../../protocol';
import { RefusedLook } from './http';
import { addModal, addRefusal, isModalType, ModalTypes, type ModalEntry } from '../slices/modalSystem';
import { dispatch, readState } from '../state';
import { bugsnag } from '../telemetry';
import { translate } from '../utilities';

/** These move a gate or are the server's own trouble: nothing to tell the player, nothing to report. */
const SILENT_STATUSES: readonly number[] = [401, 403, 500, 503, 504];
const GATE_STATUSES: readonly (number | undefined)[] = [401, 426, 503];
const NO_ACCESS = 403;

/** Such a failure leads to a screen of its own, which says all there is to say; or it concerns a player who has gone. */
export const movesGate = (error: unknown) => {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  // Without a ban it is a failure like any other.
  return isCancel(error) || GATE_STATUSES.includes(status) || (status === NO_ACCESS && readState().navigation.isBanned);
};

/** Nobody knows whether the server has done what it was asked for. */
export const mayHaveCounted = (error: unknown) =>
  isAxiosError(error) && !isCancel(error) && !!error.request && (!error.response || error.response.status >= 500);

const sayProblem = () => translate('The server has a problem. Please try again later');

const sayStatus = (status: number) => (status >= 500 ? sayProblem() : `Error: Status Code ${status}`);

export const getErrorMessage = (error: unknown): string => {
  if (typeof error === 'string') return error;
  if (isAxiosError<Partial<FailureBody> | undefined>(error)) {
    if (error.response) return error.response.data?.message || sayStatus(error.response.status);
    if (error.request) return translate('Network Error. Please try again');
  }
  return error instanceof Error ? error.message : String(error);
};

/** Why a view has nothing to show; nothing for what the server has no part in. */
export const reasonOf = (error: unknown) =>
  isAxiosError(error) || error instanceof RefusedLook ? getErrorMessage(error) : undefined;

/** What was sent, without what could open an account or name a person. */
const withoutSecrets = (data: unknown): unknown =>
  data &&
  JSON.parse(
    JSON.stringify(data, (key, value: unknown) => (/token|userData|deviceUniqueId/i.test(key) ? undefined : value)),
  );

/** How a failed request, or a refusal's text, is told to the player and to the crash reporter. */
export const catchHandler = (
  error: unknown,
  route: string | null = null,
  data: unknown = null,
  showModal: (entry: ModalEntry) => void = () => undefined,
) => {
  const message = getErrorMessage(error);
  const status = isAxiosError(error) ? error.response?.status : undefined;
  if (isCancel(error) || (status && SILENT_STATUSES.includes(status))) return;
  showModal({ type: ModalTypes.Error, data: { message } });
  if (error instanceof Error && error.message === 'Network Error') return;

  bugsnag.notify(error, { 'catch handler': { route, status, data: withoutSecrets(data) } });
};

export const showError = (entry: ModalEntry) => {
  dispatch(addModal(entry));
};

export const showMessage = (message: string) => showError({ type: ModalTypes.Error, data: { message } });

/** For what the player has asked for: he hears of every failure, unless it leads to a screen of its own. */
export const tellFailure = (
  error: unknown,
  route: string,
  data?: unknown,
  tell: (message: string) => void = showMessage,
) => {
  catchHandler(error, route, data);
  if (!movesGate(error)) tell(getErrorMessage(error));
};

/** The refusal names a modal of its own, such as the way to more gold. */
export const leadsOn = ({ type = '' }: { type?: string }) => isModalType(type) && type !== ModalTypes.Error;

/** A refusal may name the modal that helps the player on; otherwise its text is shown. */
export const showRefusal = ({ error, type = '' }: { error?: string; type?: string }) => {
  dispatch(addRefusal({ type: isModalType(type) ? type : ModalTypes.Error, data: { message: error || sayProblem() } }));
};
