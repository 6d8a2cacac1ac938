import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { http, updateUserAccountItems } from '../../core';
import { connectStore } from '../../core/state';
import { createStore } from '../../store';
import { ModalDailyRewards } from './ModalDailyRewards';

test('a player whose daily reward is refused can continue to the game', async () => {
  const store = createStore();
  connectStore(store);
  const rewards = Array.from({ length: 7 }, () => [{ type: 'energy' as const, amount: 5 }]);
  const calendar = { day: 1, collectIn: 0, rewards };
  store.dispatch(updateUserAccountItems({ dailyRewards: { hardCurrency: { amount: 5, collectIn: 0 }, calendar } }));
  jest.spyOn(http, 'post').mockResolvedValue({ data: { success: false, error: 'Out of order' } });
  render(
    <Provider store={store}>
      <ModalDailyRewards />
    </Provider>,
  );
  expect(screen.queryByText('CONTINUE')).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'COLLECT' })));
  expect(store.getState().modalSystem.modals).toMatchObject([{ type: 'error', data: { message: 'Out of order' } }]);
  expect(screen.getByText('CONTINUE')).toBeTruthy();
});
