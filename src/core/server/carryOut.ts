import { isAxiosError } from 'axios';
import { getErrorMessage, isOutcomeUnknown, namesModal, noAnswer, showRefusal, tellFailure } from './catchHandler';
import { onPlayerChange } from './http';
import { findOut, look } from './look';
import type { Done, Mutation, MutationAnswer } from './mutation';
import { reloadAll } from './reloadAll';
import { closeModal } from '../slices/modalSystem';
import { dispatch, readState } from '../state';
import { within } from '../utilities/wait';

type Outcome<Answer extends MutationAnswer> =
  | { done: { answer?: Done<Answer> } }
  | {
      done?: undefined;
      tell: (complain: NonNullable<Mutation<Answer>['complain']>) => void;
      /** The answer was lost, and nobody can say yet whether it is done after all. */
      isDoneAfterAll?: Promise<boolean>;
    };

interface Errand<Answer extends MutationAnswer> {
  outcome: Promise<Outcome<Answer>>;
  /** The mutation of the latest press. */
  latest: Mutation<Answer>;
}

/** Mutations of which nobody knows yet whether they are done, by name. */
const underway = new Map<string, unknown>();

/** Mutations that only the server knows of and has not confirmed: if it refuses the next attempt, an earlier one was carried out. */
const unconfirmed = new Set<string>();

onPlayerChange(() => {
  underway.clear();
  unconfirmed.clear();
});

/** For the crash reporter. Not the mutation's name, which may hold private text of the player. */
const routeOf = (error: unknown) => (isAxiosError(error) && error.config?.url) || 'POST';

const send = async <Answer extends MutationAnswer>(mutation: Mutation<Answer>): Promise<Outcome<Answer>> => {
  const { name, request, hasHappened, canRepeat = !hasHappened } = mutation;
  for (let isRepeated = unconfirmed.delete(name); ; isRepeated = true) {
    try {
      const answer = await request();
      if (answer.success) return { done: { answer: answer as Done<Answer> } };
      // Phones send a request again when its connection breaks: this may be the refusal of the second one.
      if (!namesModal(answer) && ((await look(mutation)).isSeen ?? isRepeated)) return { done: {} };
      if (canRepeat) unconfirmed.add(name);
      return { tell: (complain) => complain(answer, true) };
    } catch (error) {
      const { isAccountNew, isSeen } = isOutcomeUnknown(error) ? await look(mutation) : { isSeen: false };
      if (isSeen) return { done: {} };
      if (canRepeat && isAccountNew && !isRepeated) continue;
      if (canRepeat && isSeen === undefined) unconfirmed.add(name);
      return {
        tell: (complain) => tellFailure(error, routeOf(error), undefined, (text) => complain({ error: text }, false)),
        isDoneAfterAll: canRepeat || isSeen === false ? undefined : findOut(mutation),
      };
    }
  }
};

/** Until it is known what has become of an earlier press, another one sends nothing, but shares its outcome. */
const sendOnce = <Answer extends MutationAnswer>(mutation: Mutation<Answer>): Errand<Answer> => {
  const { name } = mutation;
  const running = underway.get(name) as Errand<Answer> | undefined;
  if (running) return Object.assign(running, { latest: mutation });
  const errand = { outcome: send(mutation), latest: mutation };
  underway.set(name, errand);
  void errand.outcome.then(async (outcome) => {
    if (!outcome.done) await outcome.isDoneAfterAll;
    if (underway.get(name) === errand) underway.delete(name);
  });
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
  const { complain = showRefusal, onLate } = mutation;
  const errand = sendOnce(mutation);
  const { outcome } = errand;
  const known = (await within(LOOK_DELAY, outcome)) ?? (await Promise.race([outcome, lookInTime(mutation)]));
  if (known?.done) {
    if (!known.done.answer) reloadAll();
    return known.done;
  }

  const takeBack = tellForNow(() =>
    known ? known.tell(complain) : complain({ error: getErrorMessage(noAnswer()) }, false),
  );
  reloadAll();
  void outcome.then(async (late) => {
    if (!late.done && !(await late.isDoneAfterAll)) return;
    takeBack();
    reloadAll();
    // Whoever has pressed again takes the answer himself.
    if (errand.latest === mutation) onLate?.(late.done?.answer);
  });
  return undefined;
};
