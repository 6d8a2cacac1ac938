// An answer describes the moment at which the server made it. Live events that arrived since the request may be newer: these
// functions merge both. `asked` is the state when the request was sent, `now` the current one.

/** For a number that only grows. The answer may include the live gains or not, so the sum of both could be too much. */
export const mergeCount = (answered: number, asked: number, now: number) =>
  Math.max(answered, Math.min(now, answered + now - asked));

/**
 * For a list of items with ids: what live events have added, removed or changed stays; `merge` may combine a changed item with
 * the answer's.
 */
export const mergeList = <Item>(
  answered: readonly Item[],
  asked: readonly Item[],
  now: readonly Item[],
  idOf: (item: Item) => number,
  merge: (item: Item, before: Item | undefined, current: Item) => Item = (_item, _before, current) => current,
): Item[] => {
  const find = (list: readonly Item[], item: Item) => list.find((other) => idOf(other) === idOf(item));
  const kept = answered.flatMap((item) => {
    const [before, current] = [find(asked, item), find(now, item)];
    if (before === current) return item;
    return current ? merge(item, before, current) : [];
  });
  return [...kept, ...now.filter((item) => !find(asked, item) && !find(answered, item))];
};

/** The fields of the answer that no live event has changed meanwhile. */
export const unchangedSince = <Answer extends object>(
  asked: object,
  now: object,
  answered: Answer,
): Partial<Answer> => {
  const unchanged: Partial<Answer> = { ...answered };
  for (const field in answered) {
    if (Reflect.get(asked, field) !== Reflect.get(now, field)) delete unchanged[field];
  }
  return unchanged;
};
