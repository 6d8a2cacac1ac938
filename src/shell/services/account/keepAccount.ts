import {
  allowReopening,
  brontelEvents,
  DEFAULT_UUID,
  getAllowedAdvertisingId,
  startAccountLoader,
  refreshAccount,
} from '../../../core';
import { getAccount } from '../../api';
import { applyAccount } from './applyAccount';
import type { Arrival } from './arrivals';

const reportSession = async () => {
  const uuid = await getAllowedAdvertisingId().catch(() => null);
  await brontelEvents('init', { uuid: uuid || DEFAULT_UUID });
};

/** Keeps the player's account up to date until `close` is called. */
export const keepAccount = () => {
  let arrival: Arrival | undefined = 'start';
  allowReopening();
  const close = startAccountLoader({
    request: async () => {
      void reportSession();
      return getAccount();
    },
    store: async (account) => {
      await applyAccount(account, arrival);
      arrival = undefined;
    },
  });
  const comeBack = () => {
    arrival ??= 'return';
    allowReopening();
    refreshAccount();
  };
  return { comeBack, close };
};
