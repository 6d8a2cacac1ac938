/** Parts that the game must do without, though they say something. */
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

/** The same record as a sparing server would send it: an empty part may be absent as well, wherever it stands. */
export function lean(record: unknown): unknown {
  if (Array.isArray(record)) return record.map(lean);
  if (typeof record !== 'object' || record === null) return record;
  return Object.fromEntries(
    Object.entries(record)
      .filter(([key, value]) => !EXTRAS.has(key) && !saysNothing(value))
      .map(([key, value]) => [key, lean(value)]),
  );
}
