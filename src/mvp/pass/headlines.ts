/** Highlights the benefit within a sentence. */
export const GOLD = { color: 'rgb(225, 166, 5)' } as const;

export const PASS_HELD = '<b>MVP PASS</b> LASTS UNTIL THE END OF THE SEASON';
