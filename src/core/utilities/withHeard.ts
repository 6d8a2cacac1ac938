// An answer says how things stood when it was made; what was heard since it was asked for may be newer, and stays. `asked` is what
// was known when it was asked for, `now` what is known by now.

/** A number that only grows: the answer may hold what was heard already, or not, so it never becomes more than is known. */
export const withHeard = (answered: number, asked: number, now: number) =>
  Math.max(answered, Math.min(now, answered + now - asked));

/** A list whose items are told apart by an id. Who has come or gone since stays so, and who has changed, unless he can be merged. */
export const listWithHeard = <Item>(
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

/** Of a record, what has not changed since. */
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
