import { logEvent, type Page, type Refusal, showRefusal } from '../../core';
import { saveDetails } from '../../emblems';
import { USERNAME_VALIDATION_ERRORS } from './userName';

/** The server's refusals as indices of `USERNAME_VALIDATION_ERRORS`. */
const REFUSALS: Partial<Record<string, 2 | 3>> = { 'name-error': 2, 'no-hard-currency': 3 };
export type NameError = 2 | 3;

/** Resolves to the error if the server refuses the name, unless the player has left the field, beside which it is shown. */
export const saveName = async (
  playerUsername: string,
  onSave: () => void,
  price = 0,
): Promise<NameError | undefined> => {
  let mistake: NameError | undefined;
  const complain = (refusal: Refusal, page: Page) => {
    const reason = REFUSALS[refusal.type ?? ''];
    if (reason && page.isOpen()) mistake = reason;
    else showRefusal({ ...refusal, error: refusal.error || (reason && USERNAME_VALIDATION_ERRORS[reason]) }, page);
  };
  const logPurchase = () => logEvent('spend_gold');
  if (await saveDetails({ playerUsername }, complain, logPurchase, price)) {
    onSave();
    logPurchase();
  }
  return mistake;
};
