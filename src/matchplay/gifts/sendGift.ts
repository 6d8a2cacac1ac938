import { dispatch, type FlipPlace, setPressedDirection, showMessage, tellFailure } from '../../core';
import type { Candidate } from '../../protocol';
import { help } from '../api';
import { setGiftInfo, setGiftSelectedDirection, setGiftSelectedPlayer } from '../giftsScreen.slice';

const ask = async (place: FlipPlace, { user }: Candidate) => {
  try {
    const answer = await help(place, user.id);
    if (answer.success) return answer.gift;
    showMessage(answer.error);
  } catch (error) {
    tellFailure(error, 'help');
  }
  return undefined;
};

/** False when nothing was sent and the player may choose again. */
export const sendGift = async (place: FlipPlace, candidate: Candidate, direction: number): Promise<boolean> => {
  dispatch(setPressedDirection(direction));
  const gift = await ask(place, candidate);
  if (gift) {
    dispatch(setGiftInfo({ user: candidate.user, amount: gift.amount, rewardType: gift.type }));
    dispatch(setGiftSelectedDirection(direction));
    return true;
  }
  dispatch(setPressedDirection(0));
  dispatch(setGiftSelectedPlayer(0));
  return false;
};
