import { act, render, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import {
  type AccountRecord,
  setUserAccountData,
  startAccountLoader,
  toggleAutoAttack,
  updateNow,
  updateUserProfileItems,
  useReload,
} from '../../../core';
import { connectStore } from '../../../core/state';
import { createStore } from '../../../store';
import { AppAlerts } from '../AppAlerts';
import { DayUpdate } from './DayUpdate';
import { EnergyUpdate } from './EnergyUpdate';
import { BannersUpdate, BoosterUpdate, FreeAutoAttackEnd, UserOffersUpdate } from './expiries';
import { TimeUpdate } from './TimeUpdate';
import { TransferWindowUpdate } from './TransferWindowUpdate';
import { ViewsUpdate } from './ViewsUpdate';

afterEach(() => jest.useRealTimers());

const initial: AccountRecord = {
  ...createStore().getState().userAccount,
  academyLevel: 4,
};

/** What the device makes of the account some seconds after an answer. */
const stateAfter = (seconds: number, answer: Partial<AccountRecord>, testCohort = 0) => {
  jest.useFakeTimers({ now: 1e12 });
  const store = createStore();
  connectStore(store);
  store.dispatch(updateNow());
  store.dispatch(updateUserProfileItems({ testCohort }));
  store.dispatch(setUserAccountData({ ...initial, ...answer }));
  store.dispatch(toggleAutoAttack(true));
  render(
    <Provider store={store}>
      <EnergyUpdate />
      <UserOffersUpdate />
      <BannersUpdate />
      <TransferWindowUpdate />
      <BoosterUpdate />
      <FreeAutoAttackEnd />
      <AppAlerts />
    </Provider>,
  );
  act(() => {
    jest.setSystemTime(1e12 + seconds * 1000);
    store.dispatch(updateNow());
  });
  return store.getState();
};
const accountAfter = (...of: Parameters<typeof stateAfter>) => stateAfter(...of).userAccount;

test.each([
  ['at once if the server says that it is ready', 0, 0, true],
  ['not yet when its countdown ends', 5, 5, false],
  ['a second later', 5, 6, true],
])('free gold is marked as new %s', (_, collectIn, seconds, isMarked) => {
  const dailyRewards = { ...initial.dailyRewards, hardCurrency: { amount: 5, collectIn } };
  expect(stateAfter(seconds, { dailyRewards }).alerts.hasShopAlert).toBe(isMarked);
});

test.each([
  ['not before it is due', 10, 59, [10, 60]],
  ['when it is due', 10, 60, [15, 3600]],
  ['twice after a long pause', 10, 3661, [20, 3599]],
  ['only up to the maximum', 48, 60, [50, 3600]],
  ['not above the maximum', 60, 60, [60, 60]],
])('energy is refilled %s', (_, energy, seconds, expected) => {
  const energyData = { energy, maxEnergy: 50, nextEnergyIn: 60, refillTime: 3600 };
  const after = accountAfter(seconds, { energyData }).energyData;
  expect([after.energy, after.nextEnergyIn]).toEqual(expected);
  expect(accountAfter(seconds, { energyData, academyLevel: 2 }, 9).energyData.energy).toBe(energy);
});

test('offers, banners and boosters disappear when they expire, and the transfer window opens in time', () => {
  const offer = { offerType: 1, currencyType: 'energy', pack: { id: 1 } } as const;
  const answer: Partial<AccountRecord> = {
    userOffers: [
      { ...offer, expiresIn: 9 },
      { ...offer, expiresIn: 10 },
    ],
    banners: [
      { type: 'mvpPass', expiresIn: 9 },
      { type: 'mvpPass', expiresIn: 99 },
      { type: 'specialPacks', expiresIn: 10 },
    ],
    activeBooster: { type: 'boosterSkill', expiresIn: 10 },
    transferWindow: { status: 'closed', startsIn: 10, endsIn: 0 },
  };
  expect(accountAfter(9, answer)).toMatchObject({ activeBooster: {}, transferWindow: { status: 'closed' } });
  const after = accountAfter(10, answer);
  expect(after.userOffers.map(({ expiresIn }) => expiresIn)).toEqual([10]);
  expect(after.banners.map(({ type }) => type)).toEqual(['specialPacks']);
  expect(after.activeBooster).toBeNull();
  expect(after.transferWindow).toMatchObject({ status: 'open', endsIn: 172800 });
});

test.each([
  ['is free until shortly before the end of an energy booster', 'boosterEnergy', 6, true],
  ['then stops, as it would begin to cost', 'boosterEnergy', 7, false],
  ['also after a long pause', 'boosterEnergy', 5000, false],
  ['goes on after a booster that has not paid for it', 'boosterSkill', 5000, true],
] as const)('auto-attack %s', (_, type, seconds, goesOn) => {
  expect(stateAfter(seconds, { activeBooster: { type, expiresIn: 10 } }).common.autoAttackEnabled).toBe(goesOn);
});

test('a new day loads the account once, also if the server lags behind; what has changed loads the views', async () => {
  jest.useFakeTimers({ now: Date.UTC(2025, 2, 5, 9, 59) });
  const store = createStore();
  connectStore(store);
  store.dispatch(updateNow());
  let account: AccountRecord = {
    ...initial,
    season: { number: 60, matchday: 3 },
    scheduledNotifications: { ...initial.scheduledNotifications, newSeason: '2025-03-24T10:00:00Z' },
  };
  const request = jest.fn(async () => account);
  const stop = startAccountLoader({
    request,
    store: async (answer) => void store.dispatch(setUserAccountData(answer)),
  });
  const loadView = jest.fn();
  renderHook(() => useReload(loadView));
  render(
    <Provider store={store}>
      <DayUpdate />
      <BoosterUpdate />
      <ViewsUpdate />
    </Provider>,
  );
  const loadsAfter = async (seconds: number) => {
    // A moment for each: the clock, the account, the views.
    for (const time of [seconds, 2, 2]) {
      await act(() => jest.advanceTimersByTimeAsync(time * 1000));
      act(() => void store.dispatch(updateNow()));
    }
    return [request.mock.calls.length, loadView.mock.calls.length];
  };

  expect(await loadsAfter(30)).toEqual([1, 0]);
  expect(await loadsAfter(60)).toEqual([2, 0]);
  expect(await loadsAfter(3600)).toEqual([2, 0]);
  account = {
    ...account,
    season: { number: 60, matchday: 5 },
    activeBooster: { type: 'boosterSkill', expiresIn: 7200 },
  };
  expect(await loadsAfter(86_400)).toEqual([3, 1]);
  expect(await loadsAfter(7200)).toEqual([3, 2]);
  stop();
});

test.each([
  ['on one phone after two seconds', 0, [12, 32]],
  ['on another after eight', 0.9999, [18, 32]],
])(
  'when an event has ended for everybody, the views load %s; when his own booster has, always soon',
  async (_, random, expected) => {
    jest.useFakeTimers({ now: 1e12 });
    jest.spyOn(Math, 'random').mockReturnValue(random);
    const store = createStore();
    connectStore(store);
    store.dispatch(updateNow());
    const banners = [{ type: 'specialPacks' as const, expiresIn: 9 }];
    store.dispatch(setUserAccountData({ ...initial, banners, activeBooster: { type: 'boosterSkill', expiresIn: 30 } }));
    const loads: number[] = [];
    renderHook(() => useReload(() => loads.push(Math.ceil((Date.now() - 1e12) / 1000))));
    render(
      <Provider store={store}>
        <TimeUpdate />
        <BannersUpdate />
        <BoosterUpdate />
        <ViewsUpdate />
      </Provider>,
    );
    for (let second = 0; second < 40; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(loads).toEqual(expected);
    jest.restoreAllMocks();
  },
);
