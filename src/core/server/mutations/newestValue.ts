import type { Mutation, MutationAnswer } from './mutation';

// Some mutations set something, such as the player's name. He may set it anew while one of them is on its way, and answers overtake
// each other.

type Named = Pick<Mutation<MutationAnswer>, 'name' | 'sets'>;

let last = 0;
/** The numbers of the newest mutations, by what they set. */
const begun = new Map<string, number>();
const done = new Map<string, number>();

/** Numbers a mutation that begins. */
export const nextNumber = ({ sets }: Named) => {
  last++;
  if (sets) begun.set(sets, last);
  return last;
};

/** Whether the player has set the same thing anew since this one. */
export const isReplaced = ({ sets }: Named, number: number) => !!sets && begun.get(sets) !== number;

/** Called when it is done. Returns whether a newer one was done before. */
export const countAsDone = ({ sets }: Named, number: number) => {
  if (!sets) return false;
  const newest = Math.max(number, done.get(sets) ?? 0);
  done.set(sets, newest);
  return number < newest;
};

/** What the player means by a press, after `number` was begun: a name that he has changed since is another one. */
export const intentOf = ({ name, sets }: Named, number = begun.get(sets ?? '')) => (sets ? `${name}, ${number}` : name);
