import type { Translation } from '../../src/protocol';
import { TRANSLATIONS } from './translationTable';

const COLUMNS: Record<string, 1 | 2 | 3> = { de: 1, es: 2, ro: 3 };

export function translationsTo(language: string): Translation[] {
  const column = COLUMNS[language];
  return column === undefined ? [] : TRANSLATIONS.map((row) => ({ key: row[0], value: row[column] }));
}
