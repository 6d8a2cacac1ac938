/** A record with the time of its arrival in ms: its seconds left are counted from there. */
export type Stamped<T> = T & { updatedAt: number };

export const stamped = <T extends object>(record: T, now = Date.now()): Stamped<T> => ({ ...record, updatedAt: now });
