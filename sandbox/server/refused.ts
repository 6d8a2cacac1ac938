/** For what the rules of the game do not allow. The answer has status 200 and `success` false. */
export class Refused extends Error {
  constructor(
    message: string,
    readonly type?: string,
  ) {
    super(message);
  }
}

/** For requests that are wrong in themselves. The answer has an error status and a `message`. */
export class Failed extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Returns the record, or fails with 404 if there is none. */
export function found<T>(record: T | undefined, what: string): T {
  if (record === undefined) throw new Failed(404, `${what} not found`);
  return record;
}
