import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setConsentMap, userLogout } from '../../../core';
import { connectStore } from '../../../core/state';
import { getAllKeys, multiRemove } from '../../../platform/storage';
import { createStore } from '../../../store';
import { AppsFlyer } from './AppsFlyer';
import { GoogleDMA } from './GoogleDMA';

const { hoopvale } = window;

const start = async (answers: object = {}) => {
  Object.assign(hoopvale!, { calls: [], answers });
  const store = createStore();
  connectStore(store);
  render(
    <Provider store={store}>
      <AppsFlyer />
      <GoogleDMA />
    </Provider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  return store;
};

const NOTHING = { ad_personalization: false, analytics_storage: false, ad_storage: false, ad_user_data: false };

const argsOf = (name: string) => hoopvale?.calls?.filter(({ method }) => method === name).map(({ args }) => args);

beforeEach(async () => multiRemove(await getAllKeys()));

test.each([
  ['nobody has to be asked', {}, [true, true], ['consentFormOutsideEEA'], 0],
  [
    'the player is asked',
    { consent: 'required', consentRefused: ['ad_personalization'] },
    [false, true],
    ['consentFormAvailable'],
    1,
  ],
  ['he was asked before', { consent: 'obtained' }, [true, true], ['consentFormOutsideEEA', 'consentFormAvailable'], 0],
  ['he cannot be asked', { consent: 'fail' }, [false, false], [], 0],
  ['there is no form for him', { consent: 'unknown' }, [false, false], ['consentFormOutsideEEA'], 0],
])('the services get the right consent if %s', async (_, answers, [personal, storage], stored, forms) => {
  const store = await start(answers);
  const consent = {
    ad_personalization: personal,
    ad_storage: storage,
    analytics_storage: storage,
    ad_user_data: storage,
  };
  expect(store.getState().common.consentMap).toEqual(consent);
  expect(await getAllKeys()).toEqual(stored);
  expect(argsOf('showConsentForm')).toHaveLength(forms);
  expect(argsOf('startAnalytics')).toEqual([[consent]]);
  expect(argsOf('setFacebookTracking')).toEqual([[personal]]);
  expect(argsOf('setAttributionTracking')).toEqual([[storage]]);
  expect(argsOf('startAttribution')).toHaveLength(1);

  // A log-out deletes the consent; the services are informed again, but not started again.
  await act(async () => {
    store.dispatch(userLogout());
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
  expect(store.getState().common.consentMap).toEqual(consent);
  expect(argsOf('startAttribution')).toHaveLength(1);

  // In the settings he may change his mind.
  act(() => void store.dispatch(setConsentMap({ ...NOTHING, analytics_storage: true })));
  expect(argsOf('setAttributionTracking')?.at(-1)).toEqual([false]);
  expect(argsOf('startAttribution')).toHaveLength(1);
});

const none = { adCampaign: '' };

test.each([
  ['deepLink', { campaign: 'summer', referrerId: '3' }, { adCampaign: 'summer', referralUserId: '3' }],
  ['deepLink', { referrerId: '3', isFound: false }, none],
  ['install', { campaign: 'summer', referrerId: '3' }, { adCampaign: 'summer' }],
  ['install', { campaign: 'friendInvite', referrerId: '3' }, { adCampaign: 'friendInvite', referralUserId: '3' }],
  ['install', { campaign: 'summer', isOrganic: true }, none],
  ['install', { campaign: 'summer', isFirstLaunch: false }, none],
])('after the event "%s" with %j the game stores %j', async (event, data, expected) => {
  const store = await start();
  act(() => hoopvale?.raise?.(`attribution.${event}`, data));
  expect(store.getState().common.deepLinkData).toEqual(expected);
});
