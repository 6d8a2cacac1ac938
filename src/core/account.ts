import { readState, subscribe } from './state';

type LoadAccount = () => void;

let load: LoadAccount | undefined;

/** The account service gives its way of asking the server anew; the answer ends it again. */
export const provideAccount = (loadAccount: LoadAccount) => {
  load = loadAccount;
  return () => {
    if (load === loadAccount) load = undefined;
  };
};

/** For whoever cannot know what the server has done: the account is asked anew. Nothing happens outside the game. */
export const requestAccount = () => load?.();

const PATIENCE = 3000;

/** Ends with whether the account is new: without it after a while, and at once outside the game. */
export const awaitAccount = () =>
  new Promise<boolean>((resolve) => {
    if (!load) return resolve(false);
    const { updatedAt } = readState().userAccount;
    const end = (isNew: boolean) => {
      clearTimeout(timer);
      ignore();
      resolve(isNew);
    };
    const timer = setTimeout(() => end(false), PATIENCE);
    const ignore = subscribe(() => {
      if (readState().userAccount.updatedAt !== updatedAt) end(true);
    });
    load();
  });
