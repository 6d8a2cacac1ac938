import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { requestAccount } from './account';
import { isOutcomeUnknown } from './catchHandler';
import { loadLostGains } from './loadLostGains';
import type { UserAccount } from '../slices';
import { readState } from '../state';

type Balances = Pick<UserAccount, 'hardCurrency' | 'energyData' | 'shieldsData' | 'levelData'>;

/** What makes a balance differ; its seconds run by themselves. */
const FIGURES: { [Key in keyof Balances]: (balance: Balances[Key]) => string | number } = {
  hardCurrency: (gold) => gold,
  energyData: ({ energy }) => energy,
  shieldsData: ({ shields }) => shields,
  levelData: ({ level, levelSkill }) => `${level}/${levelSkill}`,
};

const isRecord = (data: unknown): data is Partial<Balances> => typeof data === 'object' && data !== null;

const isOvertaken = <Key extends keyof Balances>(key: Key, answered: Partial<Balances>, before: UserAccount) => {
  const balance = answered[key];
  if (balance == null) return false;
  const figure = FIGURES[key];
  const now = figure(readState().userAccount[key]);
  if (now === figure(before[key])) return false;
  // The account may already include the rewards of a new level.
  return now !== figure(balance as Balances[Key]) || (key === 'levelData' && !!answered.levelData?.levelUpData?.length);
};

/**
 * Answers arrive in any order, each with the balances of its own moment. For a balance that has changed since the request was
 * sent, nobody knows which is newer: the store's value stays, and the account is loaded again.
 */
const withoutOvertaken = (data: Partial<Balances>, before: UserAccount): object => {
  const { userAccount } = readState();
  const overtaken = (Object.keys(FIGURES) as (keyof Balances)[]).filter((key) => isOvertaken(key, data, before));
  if (!overtaken.length) return data;
  requestAccount();
  const kept = Object.fromEntries(overtaken.map((key) => [key, userAccount[key]]));
  if (!data.levelData || !kept.levelData) return { ...data, ...kept };
  // A new level is celebrated all the same.
  const { levelUp, levelUpData } = data.levelData;
  return { ...data, ...kept, levelData: { ...userAccount.levelData, levelUp, levelUpData } };
};

/** Applies to every POST; the account's own answer is always taken as it is. */
export const keepNewestBalances = (client: AxiosInstance) => {
  const accountAtRequest = new WeakMap<object, UserAccount>();
  client.interceptors.request.use((config) => {
    if (config.method === 'post') accountAtRequest.set(config, readState().userAccount);
    return config;
  });
  const keepNewest = (answer: AxiosResponse<unknown>) => {
    const before = accountAtRequest.get(answer.config);
    return before && isRecord(answer.data) ? { ...answer, data: withoutOvertaken(answer.data, before) } : answer;
  };
  /** The POST may have been carried out all the same. */
  const onFailure = (error: unknown) => {
    if (isOutcomeUnknown(error) && isAxiosError(error) && error.config?.method === 'post') void loadLostGains();
    throw error;
  };
  client.interceptors.response.use(keepNewest, onFailure);
};
