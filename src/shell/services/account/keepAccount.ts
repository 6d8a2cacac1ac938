import {
  allowReopening,
  brontelEvents,
  DEFAULT_UUID,
  getAllowedAdvertisingId,
  readState,
  requestAccountUnlessRecent,
  startAccountLoader,
} from '../../../core';
import { getAccount } from '../../api';
import { applyAccount } from './applyAccount';
import type { Arrival } from './arrivals';
import { finishLeft } from './finishLeft';

const reportSession = async () => {
  const uuid = await getAllowedAdvertisingId().catch(() => null);
  await brontelEvents('init', { uuid: uuid || DEFAULT_UUID });
};

/** One that was on its way while he has changed his team would lead him back to the old one. */
const loadAccount = async () => {
  const teamId = () => readState().userProfile.userTeamId;
  const before = teamId();
  const account = await getAccount();
  return teamId() === before ? account : getAccount();
};

/** Keeps the player's account up to date until `close` is called. */
export const keepAccount = () => {
  let arrival: Arrival | undefined = 'start';
  allowReopening();
  const close = startAccountLoader({
    request: async () => {
      void reportSession();
      return loadAccount();
    },
    store: async (account) => {
      await applyAccount(account, arrival);
      arrival = undefined;
      finishLeft();
    },
  });
  const comeBack = () => {
    arrival ??= 'return';
    allowReopening();
    requestAccountUnlessRecent();
  };
  return { comeBack, close };
};
