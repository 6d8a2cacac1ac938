import { CanceledError } from 'axios';
import { onPlayerChange } from '../core';

let ofPlayer = { last: Promise.resolve<unknown>(undefined) };

onPlayerChange(() => {
  ofPlayer = { last: Promise.resolve() };
});

/**
 * For requests that give the player another team. Of two at once nobody knows which one the server carries out last, so each is
 * sent when the one before has ended.
 */
export const inTurn = <Answer>(send: () => Promise<Answer>) => {
  const own = ofPlayer;
  const answer = own.last.then(() => {
    if (own !== ofPlayer) throw new CanceledError();
    return send();
  });
  own.last = answer.catch(() => undefined);
  return answer;
};
