/** Thrown by a route when the rules of the game say no: answered with status 200 and `success` false. */
export class Refused extends Error {
  constructor(
    message: string,
    readonly type?: string,
  ) {
    super(message);
  }
}

/** Thrown when the request itself is wrong: answered with an error status and a `message`. */
export class Failed extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** What was asked for by id, or 404. */
export function found<T>(record: T | undefined, what: string): T {
  if (record === undefined) throw new Failed(404, `${what} not found`);
  return record;
}
