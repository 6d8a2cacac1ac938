import { gameLanguage } from './gameLanguage';

test.each([
  ['es-MX', 'MX', 'mx'],
  ['es-ES', 'ES', 'es'],
  ['es', null, 'es'],
  ['pt-BR', 'BR', 'br'],
  ['pt-PT', 'PT', 'pt'],
  ['zh-Hant-TW', 'TW', 'zh'],
  ['en-US', 'US', 'en'],
])('a phone with language %s and country %s shows the game in "%s"', (tag, region, language) => {
  expect(gameLanguage(tag, region)).toBe(language);
});
