import { TurboModuleRegistry } from 'react-native';
import { outsideService } from './outsideService';

const load = jest.fn(async () => 'library');
const service = (name: string, key: string) =>
  outsideService({ name, needs: { EXPO_PUBLIC_KEY: key }, nativeModule: 'Native', load });

beforeEach(() => {
  load.mockClear();
  jest.restoreAllMocks();
});

test.each([
  ['without its key', '', {}, 'EXPO_PUBLIC_KEY'],
  ['without its native part', 'key', null, 'built without it'],
])('a service %s stays off and logs the reason once', async (what, key, nativeModule, reason) => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(nativeModule);
  const info = jest.spyOn(console, 'info').mockImplementation();
  const library = service(what, key);

  expect([await library(), await library()]).toEqual([null, null]);
  expect(load).not.toHaveBeenCalled();
  expect(info.mock.calls).toEqual([[expect.stringContaining(reason)]]);
});

test('a service is loaded once, even if several ask for it at the same time', async () => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  const library = service('Complete', 'key');
  expect(await Promise.all([library(), library()])).toEqual(['library', 'library']);
  expect(load).toHaveBeenCalledTimes(1);
});
