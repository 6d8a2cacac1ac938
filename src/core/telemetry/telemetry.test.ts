import { AxiosError, AxiosHeaders } from 'axios';
import { getItem } from '../../platform/storage';
import { store } from '../../store';
import { setConsentMap, updateUserProfileItems } from '../slices';
import { connectStore } from '../state';
import { brontelEvents } from './brontelEvents';
import { bugsnag } from './bugsnag';
import { logEvent } from './logEvent';

/** The calls to a service since the last check. */
const given = (service: string, method: string) => {
  const calls = window.hoopvale?.calls?.splice(0) ?? [];
  return calls.filter((call) => call.service === service && call.method === method).map(({ args }) => args);
};

test('an event session lasts half an hour, and only its first "init" is sent', async () => {
  connectStore(store);
  store.dispatch(updateUserProfileItems({ userId: 7 }));
  jest.useFakeTimers({ now: 1_000_000, doNotFake: ['queueMicrotask'] });
  const onSuccess = jest.fn();
  const init = async () => {
    await Promise.all([brontelEvents('init', { uuid: 'ad' }, onSuccess), brontelEvents('init', { uuid: 'ad' })]);
    return given('publisherEvents', 'send');
  };
  const announcement = [
    [{ name: 'init', fields: { platform: 'android' } }],
    [{ name: 'client_init', fields: { client_module_version: 'browser', device_id: 'ad' } }],
  ];
  expect(await init()).toEqual(announcement);
  jest.setSystemTime(1_000_000 + 1_800_999);
  expect(await init()).toEqual([]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  jest.setSystemTime(1_000_000 + 1_801_000);
  expect(await init()).toEqual(announcement);
  expect(await getItem('lastSessionTimestamp')).toBe('2801000');

  await brontelEvents('associate_account', { account: { id: 42, platform: 'Google' } });
  expect(given('publisherEvents', 'send')).toEqual([
    [{ name: 'external_id_update', fields: { id: '42', type: 'Google' } }],
  ]);
  await brontelEvents('associate_account', {});
  expect(given('publisherEvents', 'start')).toEqual([['7', '7_2801000', 5]]);
});

test('a crash report about a request does not contain its token', () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const headers = new AxiosHeaders({ Authorization: 'Bearer secret' });
  const error = new AxiosError('Request failed', 'ERR_BAD_REQUEST', { headers });
  bugsnag.notify(error, { 'catch handler': { route: 'shop' } });
  const [report] = warn.mock.calls[0]?.slice(1) ?? [];
  expect(report).toMatchObject({ name: 'AxiosError', message: 'Request failed', stack: error.stack });
  expect(JSON.stringify(report)).not.toContain('secret');
});

test('no analytics event is sent before the player has answered the consent form', async () => {
  connectStore(store);
  logEvent('first_open');
  await Promise.resolve();
  expect(given('facebook', 'logFacebookEvent')).toEqual([]);
  const refusal = { ad_personalization: false, ad_storage: false, ad_user_data: false, analytics_storage: false };
  store.dispatch(setConsentMap(refusal));
  await Promise.resolve();
  expect(given('facebook', 'logFacebookEvent')).toEqual([['first_open']]);
});
