/**
 * A number that only grows, as an answer has it, with what was heard since it was asked for: the answer may hold that already, or
 * not. `asked` is what was known then, `now` what is known by now, so it never becomes more than that.
 */
export const withHeard = (answered: number, asked: number, now: number) =>
  Math.max(answered, Math.min(now, answered + now - asked));
