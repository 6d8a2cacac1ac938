import { userAccountReducer } from '../../core/slices/userAccount';
import { bannerPages } from './bannerPages';

const ends = { expiresIn: 60, updatedAt: 0 };
const pack = (purchased: boolean) => ({ id: 1, purchased });
const banners = [
  { type: 'mvpPass', ...ends },
  { type: 'trainingsEvent', ...ends },
  { type: 'trainingPacks', bundlePacks: [pack(true), pack(false)], ...ends },
  { type: 'supercupPacks', bundlePacks: [pack(true)], ...ends },
  { type: 'doublePacks', currencyType: 'energy', ...ends },
  { type: 'doublePacks', currencyType: 'hardCurrency', ...ends },
];
const conversion = (...bundlePacks: object[]) => ({
  banners: [{ type: 'conversionPack', bundlePacks, ...ends }],
  transferWindow: {},
});
const transferWindow = { status: 'open', startsIn: 0, endsIn: 60, updatedAt: 0 };

test.each([
  ['all of them in their order', {}, ['gold', 'trainingsEvent', 'mvpPass', 'training', 'transfers']],
  ['no MVP pass to a player who has it', { hasMvpPass: true }, ['gold', 'trainingsEvent', 'training', 'transfers']],
  ['only the event to a beginner', { academyLevel: 3 }, ['trainingsEvent']],
  ['none to a player in the academies', { academyLevel: 3, hasAcademies: true }, []],
  [
    'bigger packs on some days of season 33',
    { season: { number: 33 }, banners: banners.slice(5), transferWindow: {} },
    ['gold', 'biggerPacks'],
  ],
  ['a "1+1" pack of which nothing is bought', conversion(), ['conversion']],
  ['a "1+1" pack while its free half waits', conversion({ purchased: true, freeCollected: false }), ['conversion']],
  ['no "1+1" pack once both halves are taken', conversion({ purchased: true, freeCollected: true }), []],
])('the banners on Home: %s', (_, { hasAcademies = false, ...changes }: Record<string, unknown>, names) => {
  const account = {
    ...userAccountReducer(undefined, { type: '' }),
    academyLevel: 6,
    banners,
    transferWindow,
    ...changes,
  };
  const given = { account, hasAcademies, today: new Date(2026, 2, 5) } as Parameters<typeof bannerPages>[0];
  expect(bannerPages(given).map(({ name }) => name)).toEqual(names);
});
