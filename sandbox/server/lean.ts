/** Left out although they say something: the game must work without them. */
const EXTRAS = new Set([
  'bonuses',
  'calendar',
  'captain',
  'emojis',
  'mvpPointsInfo',
  'scheduledNotifications',
  'sender',
]);

const saysNothing = (value: unknown) => value === null || (Array.isArray(value) && value.length === 0);

/** The same record without its empty parts, as some servers send it. */
export function lean(record: unknown): unknown {
  if (Array.isArray(record)) return record.map(lean);
  if (typeof record !== 'object' || record === null) return record;
  return Object.fromEntries(
    Object.entries(record)
      .filter(([key, value]) => !EXTRAS.has(key) && !saysNothing(value))
      .map(([key, value]) => [key, lean(value)]),
  );
}
