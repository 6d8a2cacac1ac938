import { isAxiosError } from 'axios';
import { requestAccount } from './account';
import { leadsOn, mayHaveCounted, showRefusal, tellFailure } from './catchHandler';
import { forgetWithPlayer } from './http';
import { lookAgain } from './lookAgain';
import { lookForGains } from './lookForGains';
import { serverNow } from './serverClock';
import { ModalTypes } from '../slices/modalSystem';
import { readState, subscribe } from '../state';

export interface Refusal {
  error: string;
  type?: string;
}

export type DeedAnswer = { success: true } | ({ success: false } & Refusal);
export type Done<Answer extends DeedAnswer> = Extract<Answer, { success: true }>;

export interface Deed<Answer extends DeedAnswer> {
  /** Such as "join team 5": the same deed has the same name. */
  name: string;
  request: () => Promise<Answer>;
  /**
   * Whether it can be seen that it has happened; nothing where nobody can tell. Asked when an answer was lost or is a refusal,
   * and the account has been loaded since if it could be. Without it only the server knows, which does such a thing once: it is
   * sent again, and refused if it is done.
   */
  hasHappened?: (isAccountNew: boolean) => boolean | undefined | Promise<boolean | undefined>;
  /** Tells the player why it is not done; in a dialog of its own, if nothing else is said. */
  complain?: (refusal: Refusal, isAnswer: boolean) => void;
}

/** For what can be seen in the account: an old one shows only what has happened, not what has not. */
export const asAccountTells = (isSo: boolean, isAccountNew: boolean) => isSo || (isAccountNew ? false : undefined);

/** What the player was told to try again, though it may have happened. */
interface Doubt {
  /** As he asked for it first: who looks from a later moment no longer sees the difference. */
  hasHappened?: Deed<DeedAnswer>['hasHappened'];
  /** He has seen since how things stand: if he asks for the same, he wants it once more. */
  isSeen: boolean;
}

const doubts = new Map<string, Doubt>();
forgetWithPlayer(() => doubts.clear());

/** Who is told to try again does so at once, whatever the header shows by then. */
const READING_TIME = 3000;

const doubt = (name: string, hasHappened: Doubt['hasHappened']) => {
  const told: Doubt = { hasHappened, isSeen: false };
  doubts.set(name, told);
  const since = serverNow();
  const stop = subscribe(() => {
    const { userAccount, modalSystem } = readState();
    if (userAccount.updatedAt <= since || modalSystem.modals.some(({ type }) => type === ModalTypes.Error)) return;
    stop();
    setTimeout(() => (told.isSeen = true), READING_TIME);
  });
};

/** For the crash reporter. A deed's name may hold what the player has written, which concerns nobody else. */
const routeOf = (error: unknown) => (isAxiosError(error) && error.config?.url) || 'deed';

const attempt = async <Answer extends DeedAnswer>(
  deed: Deed<Answer>,
): Promise<{ answer?: Done<Answer> } | undefined> => {
  const { name, request, complain = showRefusal } = deed;
  let isReached = false;
  const look = async ({ hasHappened }: Pick<Doubt, 'hasHappened'>) => {
    isReached = await lookForGains();
    try {
      return await hasHappened?.(isReached);
    } catch {
      return undefined;
    }
  };
  let last = doubts.get(name);
  if (last?.hasHappened && !last.isSeen) {
    const happened = await look(last);
    if (happened !== undefined) doubts.delete(name);
    if (happened) return {};
    last = doubts.get(name);
  }
  try {
    const answer = await request();
    doubts.delete(name);
    if (answer.success) return { answer: answer as Done<Answer> };
    // Phones and browsers send a request again when its connection breaks: the refusal may be that of what is done already.
    if (!leadsOn(answer) && ((await look(last ?? deed)) ?? !!last)) return {};
    complain(answer, true);
  } catch (error) {
    if (mayHaveCounted(error)) {
      const { hasHappened } = last?.isSeen === false ? last : deed;
      const happened = await look({ hasHappened });
      if (happened === undefined) doubt(name, hasHappened);
      else doubts.delete(name);
      if (happened) return {};
      if (!hasHappened && isReached && !last) return attempt(deed);
    }
    tellFailure(error, routeOf(error), undefined, (message) => complain({ error: message }, false));
  }
  return undefined;
};

/** What is being done, by name; ends with what has come of it. */
const underway = new Map<string, Promise<unknown>>();

/** Who closes a view and opens it again may press once more: what is being done already is not sent again unless it fails. */
const attemptOnce = async <Answer extends DeedAnswer>(deed: Deed<Answer>) => {
  const { name } = deed;
  for (let first = underway.get(name); first; first = underway.get(name)) if (await first) return {};
  const own = attempt(deed).finally(() => underway.delete(name));
  underway.set(name, own);
  return own;
};

/**
 * What the player does ends in done or not done. When the answer is lost, the game looks before it speaks. Ends with the
 * answer, if there is one, of what is done, and with nothing for what is not: the player has been told then.
 */
export const carryOut = async <Answer extends DeedAnswer>(deed: Deed<Answer>) => {
  const done = await attemptOnce(deed);
  // Things do not stand as they were shown, or nobody knows how.
  if (!done?.answer) {
    requestAccount();
    lookAgain();
  }
  return done;
};
