import { isAxiosError } from 'axios';
import { getErrorMessage, isOutcomeUnknown, namesModal, noAnswer, showRefusal, tellFailure } from './catchHandler';
import { onPlayerChange } from './http';
import { loadLostGains } from './loadLostGains';
import type { Done, Mutation, MutationAnswer } from './mutation';
import { reloadAll } from './reloadAll';
import { closeModal } from '../slices/modalSystem';
import { dispatch, readState, subscribe } from '../state';
import { within } from '../utilities/wait';

type Outcome<Answer extends MutationAnswer> =
  { done: { answer?: Done<Answer> } } | { done?: undefined; tell: () => void };

interface Errand<Answer extends MutationAnswer> {
  outcome: Promise<Outcome<Answer>>;
  /** The mutation of the latest press. */
  latest: Mutation<Answer>;
}

type Look = Pick<Mutation<never>, 'hasHappened'>;

/** Mutations whose request has not ended yet, by name. */
const underway = new Map<string, unknown>();

/** Mutations whose request has ended without an answer, while the game could not find out either what had happened. */
const lost = new Map<string, Look>();

onPlayerChange(() => {
  underway.clear();
  lost.clear();
});

const see = async ({ hasHappened }: Look, isAccountNew: boolean) => {
  try {
    return await hasHappened?.(isAccountNew);
  } catch {
    return undefined;
  }
};

const look = async (mutation: Look) => {
  const isAccountNew = await loadLostGains();
  return { isAccountNew, isSeen: await see(mutation, isAccountNew) };
};

/** For the crash reporter. Not the mutation's name, which may hold private text of the player. */
const routeOf = (error: unknown) => (isAxiosError(error) && error.config?.url) || 'POST';

const send = async <Answer extends MutationAnswer>(mutation: Mutation<Answer>): Promise<Outcome<Answer>> => {
  const { name, request, hasHappened, canRepeat = !hasHappened, complain = showRefusal } = mutation;
  const former = lost.get(name);
  lost.delete(name);
  if (former?.hasHappened && (await look(former)).isSeen) return { done: {} };
  // Only this one compares with the state before the first request.
  const first = former ?? mutation;
  for (let isRepeated = !!former; ; isRepeated = true) {
    try {
      const answer = await request();
      if (answer.success) return { done: { answer: answer as Done<Answer> } };
      // Phones send a request again when its connection breaks: this may be the refusal of the second one.
      if (!namesModal(answer) && ((await look(first)).isSeen ?? isRepeated)) return { done: {} };
      // Refused twice, the first one was carried out.
      if (canRepeat) lost.set(name, {});
      return { tell: () => complain(answer, true) };
    } catch (error) {
      if (isOutcomeUnknown(error)) {
        const { isAccountNew, isSeen } = await look(first);
        if (isSeen) return { done: {} };
        if (canRepeat && isAccountNew && !isRepeated) continue;
        if (isSeen === undefined) lost.set(name, first);
      }
      return { tell: () => tellFailure(error, routeOf(error), undefined, (text) => complain({ error: text }, false)) };
    }
  }
};

/** A press while the request of an earlier one is running sends nothing, but waits for that one. */
const sendOnce = <Answer extends MutationAnswer>(mutation: Mutation<Answer>): Errand<Answer> => {
  const { name } = mutation;
  const running = underway.get(name) as Errand<Answer> | undefined;
  if (running) return Object.assign(running, { latest: mutation });
  const errand = { outcome: send(mutation), latest: mutation };
  underway.set(name, errand);
  void errand.outcome.then(() => underway.get(name) === errand && underway.delete(name));
  return errand;
};

/** Milliseconds without an answer after which the game looks for itself what has happened … */
const LOOK_DELAY = 15_000;
/** … and within which it has to find out, before the player is told. */
const LONGEST_LOOK = 3000;

const lookInTime = async <Answer extends MutationAnswer>(
  mutation: Mutation<Answer>,
): Promise<Outcome<Answer> | undefined> => {
  const found = await within(LONGEST_LOOK, look(mutation));
  if (!found?.isSeen) return undefined;
  // From now on a press means a second one, whatever becomes of the request.
  underway.delete(mutation.name);
  return { done: {} };
};

const nextAccount = () =>
  new Promise<void>((resolve) => {
    const { updatedAt } = readState().userAccount;
    const stop = subscribe(() => {
      if (readState().userAccount.updatedAt === updatedAt) return;
      stop();
      resolve();
    });
  });

/** Whether a lost mutation turns out to have been carried out, as soon as the account can be loaded again. */
const findLost = async (name: string) => {
  const mutation = lost.get(name);
  while (mutation?.hasHappened && lost.get(name) === mutation) {
    await nextAccount();
    const isSeen = await see(mutation, true);
    if (isSeen === undefined || lost.get(name) !== mutation) continue;
    lost.delete(name);
    return isSeen;
  }
  return false;
};

/** Returns a function that closes the dialog which `tell` has opened, if there is one. */
const tellForNow = (tell: () => void) => {
  const { modals } = readState().modalSystem;
  tell();
  const dialog = readState().modalSystem.modals.find((entry) => !modals.includes(entry));
  return () => dialog && dispatch(closeModal(dialog.addedAt));
};

/**
 * Sends a mutation and finds out whether it was carried out, even if the answer is lost. Resolves with `{ answer }` if it was,
 * without the answer if that is lost; with undefined if it was not, or if nobody knows yet, after the player has been told.
 */
export const carryOut = async <Answer extends MutationAnswer>(mutation: Mutation<Answer>) => {
  const { name, complain = showRefusal, onLate } = mutation;
  const errand = sendOnce(mutation);
  const { outcome } = errand;
  const known = (await within(LOOK_DELAY, outcome)) ?? (await Promise.race([outcome, lookInTime(mutation)]));
  if (known?.done) {
    if (!known.done.answer) reloadAll();
    return known.done;
  }

  const takeBack = tellForNow(known?.tell ?? (() => complain({ error: getErrorMessage(noAnswer()) }, false)));
  reloadAll();
  void outcome.then(async ({ done }) => {
    if (!done && !(await findLost(name))) return;
    takeBack();
    reloadAll();
    // Whoever has pressed again takes the answer himself.
    if (errand.latest === mutation) onLate?.(done?.answer);
  });
  return undefined;
};
