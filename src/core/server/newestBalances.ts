import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { requestAccount } from './account';
import { mayHaveCounted } from './catchHandler';
import { lookForGains } from './lookForGains';
import type { UserAccount } from '../slices';
import { readState } from '../state';

type Balances = Pick<UserAccount, 'hardCurrency' | 'energyData' | 'shieldsData' | 'levelData'>;

/** What counts of each balance; the seconds beside it pass by themselves. */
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
  // The rewards of a reached level may be in the account already, too.
  return now !== figure(balance as Balances[Key]) || (key === 'levelData' && !!answered.levelData?.levelUpData?.length);
};

/**
 * Answers come in any order, and each holds the balances of its own moment. Where a balance has changed since an answer was
 * asked for, nobody knows which of the two is newer: what the account has stays, and the account is asked anew.
 */
const withoutOvertaken = (data: Partial<Balances>, before: UserAccount): object => {
  const { userAccount } = readState();
  const overtaken = (Object.keys(FIGURES) as (keyof Balances)[]).filter((key) => isOvertaken(key, data, before));
  if (!overtaken.length) return data;
  requestAccount();
  const kept = Object.fromEntries(overtaken.map((key) => [key, userAccount[key]]));
  if (!data.levelData || !kept.levelData) return { ...data, ...kept };
  // A level that was reached is celebrated all the same.
  const { levelUp, levelUpData } = data.levelData;
  return { ...data, ...kept, levelData: { ...userAccount.levelData, levelUp, levelUpData } };
};

/** For every POST that is sent from now on. The account itself is the truth: nobody compares it with what was there before. */
export const keepNewestBalances = (client: AxiosInstance) => {
  const askedWith = new WeakMap<object, UserAccount>();
  client.interceptors.request.use((config) => {
    if (config.method === 'post') askedWith.set(config, readState().userAccount);
    return config;
  });
  const keepNewest = (answer: AxiosResponse<unknown>) => {
    const before = askedWith.get(answer.config);
    return before && isRecord(answer.data) ? { ...answer, data: withoutOvertaken(answer.data, before) } : answer;
  };
  /** What was asked for may have been done, and paid for. */
  const askAnew = (error: unknown) => {
    if (mayHaveCounted(error) && isAxiosError(error) && error.config?.method === 'post') void lookForGains();
    throw error;
  };
  client.interceptors.response.use(keepNewest, askAnew);
};
