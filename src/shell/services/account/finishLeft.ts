import { findUnfinished, LONGEST_WORK, requestAccount, settle, takeLeft, type Unfinished, wait } from '../../../core';
import { fetchDetails } from '../../../emblems';
import { playForHim } from '../../../flip';
import { findLink } from '../../signIn/linkGuest';

/** New details may have cost gold. */
const lookForDetails = async () => {
  await fetchDetails();
  requestAccount();
};

const finish = async (name: string, thing: Unfinished) => {
  // A reward opens at each visit by itself.
  if (thing.kind === 'reward') return;
  if (thing.kind === 'win') return playForHim(thing.place, thing);
  const look = () => (thing.kind === 'link' ? findLink(thing) : lookForDetails());
  await look();
  // Until then the server may have gone on with the request.
  await wait(LONGEST_WORK.costly);
  if (findUnfinished(name) !== thing) return;
  await look();
  settle(name);
};

/** Takes up what the last run of the game has left. What fails waits for the next start. */
export const finishLeft = () => takeLeft().forEach((each) => void finish(...each).catch(() => undefined));
