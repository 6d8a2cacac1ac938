import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type AccountRecord, setUserAccountData, updateUserAccountItems } from '../../core';
import { Header } from '../../frame';
import { shownEnergy } from '../../frame/header/HeaderEnergy';
import { shownGold } from '../../frame/header/HeaderHardCurrency';
import { shownLevel } from '../../frame/header/HeaderLevel';
import { createStore } from '../../store';
import { afterLevelUp, shownLevelUp } from './levelUps';

const energyData = { energy: 10, maxEnergy: 50, nextEnergyIn: 0, refillTime: 3600 };
const levelUpData = [4, 5].map((level) => ({ level, levelMaxSkill: 200, energyReward: 5, hardCurrencyReward: 1 }));
const before = { level: 3, levelSkill: 90, levelMaxSkill: 150, levelUpData: [] };
const reached = { level: 5, levelSkill: 20, levelMaxSkill: 200, levelUp: true, levelUpData };

const shown = () =>
  ['Level', 'Energy', 'Gold'].map((name) => screen.getByRole('button', { name }).props.accessibilityValue.text);

test('the header shows each value once its rewards have landed, and levels one at a time', () => {
  const store = createStore();
  const write = (items: Parameters<typeof updateUserAccountItems>[0]) =>
    act(() => void store.dispatch(updateUserAccountItems(items)));
  const collectLevel = () => write(afterLevelUp(store.getState().userAccount));
  const queued = () => store.getState().modalSystem.modals.length;

  render(
    <Provider store={store}>
      <Header />
    </Provider>,
  );
  write({ initialized: true, hardCurrency: 7, energyData, levelData: before });
  expect(shown()).toEqual(['3, 90/150', '10/50', '7']);

  write({ fakeLevelData: before, fakeEnergyData: { ...energyData, energy: 9 } });
  write({ hardCurrency: 9, energyData: { ...energyData, energy: 20 }, levelData: reached });
  expect([shown(), queued()]).toEqual([['3, 90/150', '9/50', '7'], 0]);

  write({ fakeLevelData: null, fakeEnergyData: null });
  expect([shown(), queued()]).toEqual([['3, 150/150', '10/50', '7'], 1]);
  collectLevel();
  expect(shown()).toEqual(['4, 200/200', '15/50', '8']);
  collectLevel();
  expect(shown()).toEqual(['5, 20/200', '20/50', '9']);
});

test.each([
  ['nothing else', []],
  ['energy', ['energyData']],
  ['gold', ['hardCurrency']],
  ['both, after the levels', ['energyData', 'hardCurrency']],
] as const)('two levels pay once each when their answer carries %s', (_, carried) => {
  const store = createStore();
  const { dispatch, getState } = store;
  const balances = { hardCurrency: 2, energyData: { ...energyData, energy: 20 } };
  const values = () => [shownLevel(getState()).level, shownEnergy(getState()), shownGold(getState())];

  dispatch(updateUserAccountItems({ hardCurrency: 0, energyData, levelData: before }));
  dispatch(
    updateUserAccountItems({
      levelData: reached,
      ...Object.fromEntries(carried.map((key) => [key, balances[key]])),
      shieldsData: undefined,
    }),
  );
  const seen = [values()];
  for (const _level of levelUpData) {
    dispatch(updateUserAccountItems(afterLevelUp(getState().userAccount)));
    seen.push(values());
  }
  expect(seen).toEqual([
    [3, 10, 0],
    [4, 15, 1],
    [5, 20, 2],
  ]);
  expect(getState().userAccount.shieldsData.shields).toBe(0);
});

test('levels wait for the player also when the account is asked for anew meanwhile', () => {
  const { dispatch, getState } = createStore();
  const initial = getState().userAccount;
  dispatch(updateUserAccountItems({ hardCurrency: 0, energyData, levelData: before }));
  dispatch(updateUserAccountItems({ levelData: reached }));
  const account: AccountRecord = {
    ...initial,
    academyLevel: 4,
    scheduledNotifications: {
      boosterExpires: null,
      newSeason: null,
      midTransferWindow: null,
      goldOfferStart: null,
      goldOfferEnd: null,
      energyOfferStart: null,
    },
    hardCurrency: 2,
    energyData: { ...energyData, energy: 20 },
    levelData: { ...reached, levelUpData: [] },
  };
  const seen = levelUpData.map(() => {
    dispatch(setUserAccountData(account));
    const { level } = shownLevelUp(getState());
    dispatch(updateUserAccountItems(afterLevelUp(getState().userAccount)));
    return [level, shownLevel(getState()).level, shownEnergy(getState()), shownGold(getState())];
  });
  expect(seen).toEqual([
    [4, 4, 15, 1],
    [5, 5, 20, 2],
  ]);
});

test('the next refill comes when it was due, however late the levels are collected', () => {
  jest.useFakeTimers();
  const { dispatch, getState } = createStore();
  const due = () => getState().userAccount.energyData.updatedAt + getState().userAccount.energyData.nextEnergyIn * 1000;
  dispatch(
    updateUserAccountItems({ energyData: { ...energyData, energy: 20, nextEnergyIn: 600 }, levelData: reached }),
  );
  const before = due();
  for (const _level of levelUpData) {
    jest.advanceTimersByTime(60_000);
    dispatch(updateUserAccountItems(afterLevelUp(getState().userAccount)));
  }
  expect(due()).toBe(before);
  jest.useRealTimers();
});
