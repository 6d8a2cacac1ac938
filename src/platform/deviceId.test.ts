const { localStorage } = window;

beforeEach(() => localStorage.removeItem('secret:deviceId'));
afterEach(() => jest.restoreAllMocks());

/** Each start of the game has its own memory. */
const start = () => {
  jest.resetModules();
  const { keepDeviceId }: typeof import('./deviceId') = require('./deviceId');
  return (idOfPhone: string | null) => keepDeviceId(async () => idOfPhone);
};

test('a phone keeps the id that it had first, although it gets another one when the game is installed again', async () => {
  expect(await start()('first')).toBe('first');
  expect(await start()('second')).toBe('first');
});

test('no other id is used while the first one cannot be read', async () => {
  await start()('first');
  const id = start();
  const read = jest.spyOn(localStorage, 'getItem').mockImplementation(() => {
    throw new Error('The phone is locked');
  });
  await expect(id('second')).rejects.toThrow('Please try again');
  read.mockRestore();
  expect(await id('second')).toBe('first');
});

test('a phone that does not know its id yet is asked again', async () => {
  const id = start();
  await expect(id(null)).rejects.toThrow('Please try again');
  expect(await id('first')).toBe('first');
});
