// An answer says how things stood when the server made it. Live events that came while it was on its way may be newer: these
// functions merge the two. `asked` is the state when the request was sent, `now` the present one.

/** A number that only grows. The answer may hold the live gains already, or not, so it never becomes more than is known. */
export const mergeCount = (answered: number, asked: number, now: number) =>
  Math.max(answered, Math.min(now, answered + now - asked));

/** A list whose items have ids. What live events have added, removed or changed stays so; `merge` may merge a changed item. */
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

/** Of a record, the fields that no live event has changed. */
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
