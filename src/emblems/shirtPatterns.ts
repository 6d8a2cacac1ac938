// Written by `npm run emblems`.
export const shirtPatterns: Record<number, readonly string[]> = {
  '1': ['M45 210V150H255V210H45Z'],
  '2': ['M45 300V132H61V300H45ZM240 300V132H255V300H240Z'],
};
