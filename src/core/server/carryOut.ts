import { isAxiosError } from 'axios';
import { requestAccount } from './account';
import { namesModal, isOutcomeUnknown, showRefusal, tellFailure } from './catchHandler';
import { onPlayerChange } from './http';
import { loadLostGains } from './loadLostGains';
import { reloadViews } from './reloadViews';
import { serverNow } from './serverClock';
import { ModalTypes } from '../slices/modalSystem';
import { readState, subscribe } from '../state';

export interface Refusal {
  error: string;
  type?: string;
}

export type MutationAnswer = { success: true } | ({ success: false } & Refusal);
export type Done<Answer extends MutationAnswer> = Extract<Answer, { success: true }>;

/** A request that changes something on the server: a purchase, a chat message, the player's new name. */
export interface Mutation<Answer extends MutationAnswer> {
  /** Such as "join team 5": two mutations of one name are the same. */
  name: string;
  request: () => Promise<Answer>;
  /**
   * Called when the answer was lost or is a refusal: returns whether the server has carried out the mutation all the same, or
   * undefined if that is unknown. Before the call the account is loaded again, if possible. Omit it for a mutation that can
   * safely be sent twice: then it is simply repeated.
   */
  hasHappened?: (isAccountNew: boolean) => boolean | undefined | Promise<boolean | undefined>;
  /** Tells the player why it is not done; by default in a dialog. */
  complain?: (refusal: Refusal, isAnswer: boolean) => void;
}

/** For `hasHappened`: if the account could not be loaded, it can only prove what has happened, not what has not. */
export const isDoneInAccount = (isSeen: boolean, isAccountNew: boolean) => isSeen || (isAccountNew ? false : undefined);

/** A mutation whose answer was lost and could not be checked: the player was told to try again, but it may be done. */
interface Unresolved {
  /** The check of the first attempt: it compares with the state before that. */
  hasHappened?: Mutation<MutationAnswer>['hasHappened'];
  /** The player has seen the outcome in his account since: pressing again, he wants it a second time. */
  isSeen: boolean;
}

const unresolved = new Map<string, Unresolved>();
onPlayerChange(() => unresolved.clear());

/**
 * Told to try again, a player does so at once, before he reads his balances: a press within this time repeats the lost mutation.
 */
const READING_TIME = 3000;

const remember = (name: string, hasHappened: Unresolved['hasHappened']) => {
  const entry: Unresolved = { hasHappened, isSeen: false };
  unresolved.set(name, entry);
  const lostAt = serverNow();
  const stop = subscribe(() => {
    const { userAccount, modalSystem } = readState();
    if (userAccount.updatedAt <= lostAt || modalSystem.modals.some(({ type }) => type === ModalTypes.Error)) return;
    stop();
    setTimeout(() => (entry.isSeen = true), READING_TIME);
  });
};

/** For the crash reporter. Not the mutation's name, which may hold private text of the player. */
const routeOf = (error: unknown) => (isAxiosError(error) && error.config?.url) || 'POST';

const attempt = async <Answer extends MutationAnswer>(
  mutation: Mutation<Answer>,
): Promise<{ answer?: Done<Answer> } | undefined> => {
  const { name, request, complain = showRefusal } = mutation;
  let isAccountNew = false;
  const check = async ({ hasHappened }: Pick<Unresolved, 'hasHappened'>) => {
    isAccountNew = await loadLostGains();
    try {
      return await hasHappened?.(isAccountNew);
    } catch {
      return undefined;
    }
  };
  let last = unresolved.get(name);
  if (last?.hasHappened && !last.isSeen) {
    const happened = await check(last);
    if (happened !== undefined) unresolved.delete(name);
    if (happened) return {};
    last = unresolved.get(name);
  }
  try {
    const answer = await request();
    unresolved.delete(name);
    if (answer.success) return { answer: answer as Done<Answer> };
    // Phones and browsers send a request again when its connection breaks: this may be the refusal of the second one.
    if (!namesModal(answer) && ((await check(last ?? mutation)) ?? !!last)) return {};
    complain(answer, true);
  } catch (error) {
    if (isOutcomeUnknown(error)) {
      const { hasHappened } = last?.isSeen === false ? last : mutation;
      const happened = await check({ hasHappened });
      if (happened === undefined) remember(name, hasHappened);
      else unresolved.delete(name);
      if (happened) return {};
      if (!hasHappened && isAccountNew && !last) return attempt(mutation);
    }
    tellFailure(error, routeOf(error), undefined, (message) => complain({ error: message }, false));
  }
  return undefined;
};

/** Running mutations by name. */
const underway = new Map<string, Promise<unknown>>();

/** A mutation that is pressed again while it is running, in a view opened anew, is sent again only if the first one fails. */
const attemptOnce = async <Answer extends MutationAnswer>(mutation: Mutation<Answer>) => {
  const { name } = mutation;
  for (let first = underway.get(name); first; first = underway.get(name)) if (await first) return {};
  const own = attempt(mutation).finally(() => underway.delete(name));
  underway.set(name, own);
  return own;
};

/**
 * Sends a mutation and finds out whether it was carried out, even if the answer is lost. Resolves with `{ answer }` if it was,
 * without the answer if that is lost; with undefined if it was not, after the player has been told.
 */
export const carryOut = async <Answer extends MutationAnswer>(mutation: Mutation<Answer>) => {
  const done = await attemptOnce(mutation);
  // What is on screen may differ from the server's state.
  if (!done?.answer) {
    requestAccount();
    reloadViews();
  }
  return done;
};
