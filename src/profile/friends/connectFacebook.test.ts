import { waitFor } from '@testing-library/react-native';
import { http } from '../../core';
import { connectStore } from '../../core/state';
import { createStore } from '../../store';
import { askForFriends } from './connectFacebook';

test('friends are listed only after the server has asked Facebook for them', async () => {
  connectStore(createStore());
  let answer = (_: object) => {};
  const post = jest.spyOn(http, 'post').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const list = jest.fn();
  const asked = askForFriends(list);
  await waitFor(() => expect(post).toHaveBeenCalled());
  expect(list).not.toHaveBeenCalled();
  answer({ data: { success: true } });
  await asked;
  expect(list).toHaveBeenCalledTimes(1);
});
