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
