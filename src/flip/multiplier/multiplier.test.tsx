import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { changeMaxMultiplier, updateScreen, updateUserAccountItems, updateUserProfileItems } from '../../core';
import { connectStore } from '../../core/state';
import { getItem, setItem } from '../../platform/storage';
import { createStore } from '../../store';
import { Multiplier } from './Multiplier';

const show = async (energy: number, { stored = '', didEventStart = false, from = '' } = {}) => {
  jest.useFakeTimers();
  await setItem('multiplier_7', stored);
  const store = createStore();
  connectStore(store);
  const setEnergy = (amount: number) =>
    act(() => {
      const energyData = { energy: amount, maxEnergy: 50, nextEnergyIn: 0, refillTime: 3600 };
      store.dispatch(updateUserAccountItems({ energyData }, 'all'));
    });
  store.dispatch(updateUserProfileItems({ userId: 7 }));
  store.dispatch(updateScreen(from));
  store.dispatch(updateScreen('Training'));
  setEnergy(energy);
  const draw = (hasStarted: boolean) => (
    <Provider store={store}>
      <Multiplier canAddInfluence didEventStart={hasStarted} />
    </Provider>
  );
  render(draw(didEventStart));
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await pass(0);
  return {
    store,
    setEnergy,
    pass,
    start: () => screen.rerender(draw(true)),
    press: async () => {
      fireEvent.press(screen.getByRole('button'));
      await pass(0);
      return store.getState().common.multiplier;
    },
  };
};

afterEach(() => jest.useRealTimers());

test.each([
  ['with little energy', 20, false, [2, 3, 1]],
  ['with much energy', 300, false, [2, 3, 5, 10, 1]],
  ['in a running event', 20, true, [2, 3, 5, 10, 15, 25, 30, 50, 1]],
])('%s, presses raise the multiplier to its maximum, then to one', async (_, energy, didEventStart, expected) => {
  const { press } = await show(energy, { didEventStart });
  const values = [];
  for (const _value of expected) values.push(await press());
  expect(values).toEqual(expected);
  expect(await getItem('multiplier_7')).toBe('1');
});

test('more energy raises the maximum multiplier and shows it; less energy does not lower it', async () => {
  const { store, setEnergy, pass } = await show(20);
  expect(screen.queryByText('Maximum multiplier limit:')).toBeNull();
  setEnergy(160);
  expect([store.getState().common.maxMultiplier, screen.queryByText('X5')]).toEqual([5, expect.anything()]);
  await pass(4000);
  expect(screen.queryByText('X5')).toBeNull();
  setEnergy(10);
  expect([store.getState().common.maxMultiplier, await getItem('maxMultiplier_7')]).toEqual([5, '5']);
});

test('a stored multiplier is restored up to the maximum, but not after a jump shot', async () => {
  const { store, start, press } = await show(300, { stored: '25' });
  expect([store.getState().common.multiplier, await getItem('multiplier_7')]).toEqual([10, '10']);
  start();
  expect([screen.queryByText('X50'), await press()]).toEqual([expect.anything(), 15]);
  screen.unmount();

  const back = await show(300, { stored: '25', from: 'Shooting' });
  act(() => void back.store.dispatch(changeMaxMultiplier(15)));
  expect([back.store.getState().common.multiplier, screen.queryByText('X15')]).toEqual([1, null]);
});
