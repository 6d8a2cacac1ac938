/** @jest-environment jsdom */
import { TextDecoder, TextEncoder } from 'node:util';

// Missing in the test environment, unlike in browsers.
Object.assign(globalThis, { TextDecoder, TextEncoder });

const openWindow = (query: string) => {
  window.sessionStorage.clear();
  window.history.replaceState(null, '', `/${query}`);
  jest.resetModules();
  const storage: typeof import('./storage.web') = require('./storage.web');
  const secrets: typeof import('./secureStore.web') = require('./secureStore.web');
  return { ...storage, ...secrets };
};

test('windows of different players keep their data apart, also when one of them logs out', async () => {
  const nobody = openWindow('');
  const ann = openWindow('?player=ann');
  const annabel = openWindow('?player=annabel');
  for (const [player, name] of [
    [nobody, 'nobody'],
    [ann, 'ann'],
    [annabel, 'annabel'],
  ] as const) {
    await player.multiSet([['userName', name]]);
    await player.setSecret('accessToken', name);
  }

  expect(await nobody.getAllKeys()).toEqual(['userName']);
  expect(await ann.getAllKeys()).toEqual(['userName']);
  await ann.multiRemove(await ann.getAllKeys());
  await ann.removeSecret('accessToken');

  expect(await ann.multiGet(['userName'])).toEqual([null]);
  expect(await nobody.getItem('userName')).toBe('nobody');
  expect(await annabel.getSecret('accessToken')).toBe('annabel');
});

test('a window keeps its player when the address changes to one without "player"', async () => {
  await openWindow('?player=ann').setItem('lang', 'de');
  window.history.replaceState(null, '', '/home');
  jest.resetModules();
  const { getItem }: typeof import('./storage.web') = require('./storage.web');
  expect(await getItem('lang')).toBe('de');
});
