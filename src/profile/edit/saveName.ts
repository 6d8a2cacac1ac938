import {
  dispatch,
  logEvent,
  showMessage,
  tellFailure,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { reopenProfile } from '../../emblems';
import { setItem } from '../../platform/storage';
import { saveUserDetails } from '../api';

/** Places in `USERNAME_VALIDATION_ERRORS`. */
const REFUSALS = { 'name-error': 2, 'no-hard-currency': 3 } as const;
export type NameError = (typeof REFUSALS)[keyof typeof REFUSALS];

/** Answers with what the server finds wrong with the name. */
export const saveName = async (playerUsername: string): Promise<NameError | undefined> => {
  try {
    const answer = await saveUserDetails({ playerUsername });
    if (!answer.success) {
      if (answer.type === 'name-error' || answer.type === 'no-hard-currency') return REFUSALS[answer.type];
      showMessage(answer.error);
      return;
    }
    dispatch(updateUserProfileItems({ userName: playerUsername }));
    setItem('userName', playerUsername).catch(() => undefined);
    dispatch(updateUserAccountItems({ hardCurrency: answer.hardCurrency }));
    reopenProfile();
    logEvent('spend_gold');
  } catch (error) {
    tellFailure(error, 'user/details', { playerUsername });
  }
};
