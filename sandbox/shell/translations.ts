import type { Translation } from '../../src/protocol';
import { GERMAN } from './german';
import { TRANSLATIONS } from './translationTable';

const COLUMNS: Record<string, 1 | 2 | 3> = { de: 1, es: 2, ro: 3 };

export function translationsTo(language: string): Translation[] {
  const column = COLUMNS[language];
  const common = column ? TRANSLATIONS.map((row) => ({ key: row[0], value: row[column] })) : [];
  const german = language === 'de' ? Object.entries(GERMAN).map(([key, value]) => ({ key, value })) : [];
  return [...common, ...german];
}
