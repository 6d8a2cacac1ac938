import type { Translation } from '../src/protocol';

const LANGUAGES: Record<string, Record<string, string>> = {};

export const translationsTo = (language: string): Translation[] =>
  Object.entries(LANGUAGES[language] ?? {}).map(([key, value]) => ({ key, value }));
