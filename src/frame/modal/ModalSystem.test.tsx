import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { addModal, removeModal } from '../../core';
import { createStore } from '../../store';
import { later } from './later';
import { ModalSystem } from './ModalSystem';

function Notice({ text }: { text: string }) {
  const [isRead, setIsRead] = useState(false);
  return <Text onPress={() => setIsRead(true)}>{`${text}${isRead ? ', read' : ''}`}</Text>;
}

const show = () => {
  const store = createStore();
  const views = { 'user-notice': Notice, shop: later(async () => () => <Text>The shop</Text>) };
  render(
    <Provider store={store}>
      <ModalSystem views={views} />
    </Provider>,
  );
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  const waiting = () => store.getState().modalSystem.modals.map(({ type }) => type);
  return { dispatch, waiting };
};

test('each entry of the queue is drawn anew, also the next one of its kind', async () => {
  const { dispatch } = show();
  await dispatch(addModal({ type: 'user-notice', data: { text: 'First' } }));
  await dispatch(addModal({ type: 'user-notice', data: { text: 'Second' } }));
  fireEvent.press(screen.getByText('Second'));
  expect(screen.getByText('Second, read')).toBeTruthy();
  await dispatch(removeModal());
  expect(screen.getByText('First')).toBeTruthy();
  await dispatch(addModal({ type: 'shop' }));
  expect(await screen.findByText('The shop')).toBeTruthy();
  expect(screen.queryByText('First')).toBeNull();
});

test('a kind without a view is closed, unless it brings a message', async () => {
  const info = jest.spyOn(console, 'info').mockImplementation();
  const { dispatch, waiting } = show();
  await dispatch(addModal({ type: 'user-notice', data: { text: 'Below' } }));
  await dispatch(addModal({ type: 'from-the-future' }));
  expect(waiting()).toEqual(['user-notice']);
  expect(screen.getByText('Below')).toBeTruthy();
  expect(info).toHaveBeenCalledTimes(1);

  await dispatch(addModal({ type: 'from-the-future', data: { message: 'Your bag is full' } }));
  expect(screen.getByText('Your bag is full')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(waiting()).toEqual(['user-notice']);
});
