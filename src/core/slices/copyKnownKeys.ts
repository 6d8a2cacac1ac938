/** Copies the fields of `items` that the state has; others, and undefined ones, are ignored. */
export const copyKnownKeys = <State extends object>(state: State, items: Partial<State>): void => {
  for (const key in items) {
    if (Object.hasOwn(state, key) && items[key] !== undefined) Object.assign(state, { [key]: items[key] });
  }
};
