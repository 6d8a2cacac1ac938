const cut = (digits: string, whole: number, decimals: number, unit: string) =>
  `${digits.slice(0, whole)}.${digits.slice(whole, whole + decimals)}${unit}`;

/** Abbreviates an amount; digits are cut off, never rounded. */
export const shortNumber = (number?: number | null): string => {
  if (!number) return '0';
  const digits = String(Math.floor(number));
  if (number < 1e4) return digits;
  if (number < 1e6) return `${Math.floor(number / 1e3)}K`;
  if (number < 1e7) return cut(digits, 1, 2, 'M');
  if (number < 1e8) return cut(digits, 2, 2, 'M');
  if (number < 1e9) return cut(digits, 3, 1, 'M');
  if (number < 1e10) return cut(digits, 1, 3, 'B');
  if (number < 1e11) return cut(digits, 2, 2, 'B');
  return cut(digits, 3, 1, 'B');
};

export const numberToStringWithSeparator = (number?: number | null): string =>
  number ? String(number).replace(/\B(?=(\d{3})+(?!\d))/g, ',') : '0';

const ROMAN = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X'];

export const numberToRoman = (number: number): string | number => ROMAN[number - 1] ?? number;

/** Both ends included. */
export const getRandomNumber = (min: number, max: number) => Math.floor(Math.random() * (max - min + 1) + min);

const MULTIPLIER_LIMITS = [
  [1500, 50],
  [1000, 30],
  [600, 25],
  [400, 15],
  [200, 10],
  [100, 5],
] as const;

/** The highest flip multiplier that a player with this energy may choose. */
export const maxMultiplierLimit = (energy: number) => MULTIPLIER_LIMITS.find(([least]) => energy >= least)?.[1] ?? 3;

/** A value from 0 to 1 for each index, which looks random but is always the same. */
export const scatter = (index: number, step: number) => (index * step) % 1;
