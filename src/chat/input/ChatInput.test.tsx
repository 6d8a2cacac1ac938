import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { connectStore } from '../../core/state';
import { createStore } from '../../store';
import { clubChatActions } from '../chatActions';
import { ChatInput } from './ChatInput';

test('a phone places the caret after a mention by itself, and says nothing of it', async () => {
  const store = createStore();
  connectStore(store);
  const avatar = { type: 'uri', data: 'avatar_default' } as const;
  store.dispatch(clubChatActions.addSuggestedTeamPlayer({ id: 7, playerUsername: 'Ana', avatar }));
  render(
    <Provider store={store}>
      <ChatInput onImportant={jest.fn()}>{null}</ChatInput>
    </Provider>,
  );
  const field = () => screen.getByLabelText('Write your message...');
  fireEvent.changeText(field(), 'Hi @an there');
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: 6, end: 6 } } });
  await act(async () => fireEvent.press(screen.getByText('Ana')));
  expect(field()).toHaveTextContent('Hi @Ana there');
  expect(field().props.selection).toBeUndefined();
  expect(screen.queryByText('Ana')).toBeNull();
});
