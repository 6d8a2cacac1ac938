/** What the pass gives stands out from its sentence. */
export const GOLD = { color: 'rgb(225, 166, 5)' } as const;
