import { AxiosError } from 'axios';
import {
  provideAccount,
  removeModal,
  setUserAccountData,
  shownGold,
  updateUserAccountItems,
  updateUserProfileItems,
  userLogout,
} from '../../core';
import { connectStore } from '../../core/state';
import { createStore } from '../../store';
import { collect } from './collect';

const paid = { success: true as const, hardCurrency: 30 };
const refused = { success: false as const, error: 'Already collected' };
const lost = () => new AxiosError('Network Error', 'ERR_NETWORK', undefined, {});

const begin = (answers: (typeof paid | typeof refused | Error)[]) => {
  jest.useFakeTimers();
  const store = createStore();
  connectStore(store);
  const request = jest.fn(async () => {
    const answer = answers.shift() ?? paid;
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const close = jest.fn();
  const onPaid = jest.fn();
  const press = () =>
    collect({
      name: 'gift',
      request,
      rewards: [
        { type: 'hardCurrency', amount: 20 },
        { type: 'mvpPoints', amount: 1 },
        { type: 'energy', amount: 5 },
      ],
      onPaid,
      close,
    });
  const flying = () => store.getState().animatedItems.items.map(({ type }) => type);
  const gold = () => shownGold(store.getState());
  const message = () => store.getState().modalSystem.modals.at(-1)?.data;
  return { store, request, onPaid, close, press, flying, gold, message };
};

afterEach(() => jest.useRealTimers());

test('two presses collect once; the balance is true at once and seen when the last reward has landed', async () => {
  const { store, request, close, press, flying, gold } = begin([]);
  const collected = press();
  await press();
  await jest.advanceTimersByTimeAsync(659);
  expect([request.mock.calls.length, flying(), gold()]).toEqual([1, ['hardCurrency'], 0]);
  expect(store.getState().userAccount.hardCurrency).toBe(30);
  await jest.advanceTimersByTimeAsync(660);
  expect([flying(), gold(), close.mock.calls.length]).toEqual([['hardCurrency', 'energy'], 0, 0]);
  await jest.advanceTimersByTimeAsync(1);
  await collected;
  expect([gold(), close.mock.calls.length]).toEqual([30, 1]);
});

test('a refusal says why and leaves the reward to be tried again', async () => {
  const { close, press, flying, gold, message } = begin([refused]);
  await press();
  expect([message(), flying(), close.mock.calls.length]).toEqual([{ message: 'Already collected' }, [], 0]);
  void press();
  await jest.advanceTimersByTimeAsync(1320);
  expect([gold(), close.mock.calls.length]).toEqual([30, 1]);
});

test.each([
  ['a lost answer', lost()],
  ['the refusal of what the phone has sent twice', refused],
])('after %s the account tells that the reward has been paid', async (_, answer) => {
  const { store, onPaid, close, press, flying, gold, message } = begin([answer]);
  const energyData = { energy: 5, maxEnergy: 50, nextEnergyIn: 0, refillTime: 3600 };
  const withdraw = provideAccount(() => {
    store.dispatch(updateUserAccountItems({ hardCurrency: 30, energyData }));
    store.dispatch(setUserAccountData({ ...store.getState().userAccount, academyLevel: 4 }));
  });
  await press();
  withdraw();
  expect([message(), flying(), gold()]).toEqual([undefined, [], 30]);
  expect([onPaid.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
});

test('a lost answer is told when the account cannot be had, and a refusal then closes what is collected', async () => {
  const withdraw = provideAccount(() => undefined);
  const { close, press, flying, message } = begin([lost(), refused]);
  void press();
  await jest.advanceTimersByTimeAsync(3000);
  expect([message(), close.mock.calls.length]).toEqual([{ message: 'Network Error. Please try again' }, 0]);
  withdraw();
  await press();
  expect([flying(), close.mock.calls.length]).toEqual([[], 1]);
});

test('what the account does not know of has not been paid: the next refusal says why', async () => {
  const { store, close, press, message } = begin([lost(), refused]);
  const withdraw = provideAccount(
    () => void store.dispatch(setUserAccountData({ ...store.getState().userAccount, academyLevel: 4 })),
  );
  await press();
  expect(message()).toEqual({ message: 'Network Error. Please try again' });
  store.dispatch(removeModal());
  await jest.advanceTimersByTimeAsync(1);
  await press();
  withdraw();
  expect([message(), close.mock.calls.length]).toEqual([{ message: 'Already collected' }, 0]);
});

test('nothing is written for the player who signs in meanwhile', async () => {
  const { store, press, close, gold } = begin([]);
  void press();
  await jest.advanceTimersByTimeAsync(100);
  store.dispatch(userLogout());
  store.dispatch(updateUserProfileItems({ userId: 2 }));
  await jest.advanceTimersByTimeAsync(5000);
  expect([gold(), close.mock.calls.length]).toEqual([0, 0]);
});
