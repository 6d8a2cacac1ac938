import { logEvent, type Page, type Refusal, showRefusal, thisPage } from '../../core';
import { saveDetails } from '../../emblems';

/** The server's refusals as indices of `USERNAME_VALIDATION_ERRORS`. */
const REFUSALS: Partial<Record<string, 2 | 3>> = { 'name-error': 2, 'no-hard-currency': 3 };
export type NameError = 2 | 3;

/** Resolves to the error if the server refuses the name. */
export const saveName = async (playerUsername: string, onSave: () => void): Promise<NameError | undefined> => {
  const page = thisPage();
  let mistake: NameError | undefined;
  const complain = (refusal: Refusal, told: Page) => {
    mistake = REFUSALS[refusal.type ?? ''];
    if (!mistake) showRefusal(refusal, told);
  };
  const logPurchase = () => logEvent('spend_gold');
  if (await saveDetails({ playerUsername }, complain, logPurchase)) {
    page.finish(onSave);
    logPurchase();
  }
  return mistake;
};
