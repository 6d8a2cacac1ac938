import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import {
  clearAllModals,
  collectLevel,
  gainBalances,
  ModalTypes,
  showGains,
  shownEnergy,
  shownGold,
  shownLevel,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { connectStore } from '../../core/state';
import { Header } from '../../frame';
import { SOCIAL_PLATFORM_TYPE } from '../../protocol';
import { createStore } from '../../store';
import { ModalAction } from './ModalAction';

const energyData = { energy: 10, maxEnergy: 50, nextEnergyIn: 0, refillTime: 3600 };
const levelUpData = [4, 5].map((level) => ({ level, levelMaxSkill: 200, energyReward: 5, hardCurrencyReward: 1 }));
const before = { level: 3, levelSkill: 90, levelMaxSkill: 150, levelUpData: [] };
const reached = { level: 5, levelSkill: 20, levelMaxSkill: 200, levelUp: true, levelUpData };

const shown = () =>
  ['Level', 'Energy', 'Gold'].map((name) => screen.getByRole('button', { name }).props.accessibilityValue.text);

test('the header shows a balance when its reward has landed, and new levels one at a time', () => {
  const store = createStore();
  connectStore(store);
  const write = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
  const queued = () => store.getState().modalSystem.modals.length;

  render(
    <Provider store={store}>
      <Header />
    </Provider>,
  );
  write(updateUserAccountItems({ initialized: true, hardCurrency: 7, energyData, levelData: before }, 'all'));
  expect(shown()).toEqual(['3, 90/150', '10/50', '7']);

  // A flip for one energy wins two and reaches both levels.
  const items = [{ energyData: { ...energyData, energy: 21 }, levelData: reached }];
  write(gainBalances({ name: 'flip', cost: 1, items, changes: 'all' }));
  expect([shown(), queued()]).toEqual([['3, 90/150', '9/50', '7'], 0]);
  write(updateUserAccountItems({ hardCurrency: 109 }, 'all'));
  expect(shown()).toEqual(['3, 90/150', '9/50', '107']);

  write(showGains('flip'));
  expect([shown(), queued()]).toEqual([['3, 150/150', '11/50', '107'], 1]);
  write(collectLevel());
  expect(shown()).toEqual(['4, 200/200', '16/50', '108']);
  write(collectLevel());
  expect(shown()).toEqual(['5, 20/200', '21/50', '109']);
});

test.each([
  ['only the levels', []],
  ['the energy too', ['energyData']],
  ['the gold too', ['hardCurrency']],
  ['energy and gold too', ['energyData', 'hardCurrency']],
] as const)('the rewards of two new levels are added once, if the answer contains %s', (_, carried) => {
  const { dispatch, getState } = createStore();
  const balances = { hardCurrency: 2, energyData: { ...energyData, energy: 20 } };
  const values = () => [shownLevel(getState()).level, shownEnergy(getState()), shownGold(getState())];

  dispatch(updateUserAccountItems({ hardCurrency: 0, energyData, levelData: before }, 'all'));
  dispatch(
    updateUserAccountItems(
      {
        levelData: reached,
        ...Object.fromEntries(carried.map((key) => [key, balances[key]])),
        shieldsData: undefined,
      },
      'all',
    ),
  );
  const seen = [values()];
  for (const _level of levelUpData) {
    dispatch(collectLevel());
    seen.push(values());
  }
  expect(seen).toEqual([
    [3, 10, 0],
    [4, 15, 1],
    [5, 20, 2],
  ]);
  expect(getState().userAccount.shieldsData.shields).toBe(0);
});

test.each([
  [2, 4, 1],
  [3, 5, 0],
  [34, 36, 1],
])('a guest who rises from level %i to %i at once is asked to save his progress %i times', async (from, to, times) => {
  jest.useFakeTimers();
  const store = createStore();
  connectStore(store);
  const levels = [from + 1, to].map((level) => ({ level, levelMaxSkill: 200, energyReward: 0, hardCurrencyReward: 0 }));
  const asked = () => store.getState().modalSystem.modals.filter(({ type }) => type === ModalTypes.GuestLoginSync);
  store.dispatch(updateUserProfileItems({ socialPlatform: SOCIAL_PLATFORM_TYPE.GUEST }));
  store.dispatch(updateUserAccountItems({ levelData: { ...before, level: from } }, 'all'));
  store.dispatch(updateUserAccountItems({ levelData: { ...reached, level: to, levelUpData: levels } }, 'all'));
  let count = 0;
  for (const levelUp of levels) {
    const { unmount } = render(
      <Provider store={store}>
        <ModalAction levelUp={levelUp} />
      </Provider>,
    );
    fireEvent.press(screen.getByRole('button', { name: 'COLLECT' }));
    await act(() => jest.advanceTimersByTimeAsync(2000));
    unmount();
    count += asked().length;
    store.dispatch(clearAllModals());
  }
  jest.useRealTimers();
  expect(count).toBe(times);
});
