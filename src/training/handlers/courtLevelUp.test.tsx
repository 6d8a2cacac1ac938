import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { connectStore } from '../../core/state';
import type { CourtLevelUp } from '../../protocol';
import { createStore } from '../../store';
import { setTrainingCourtLevelUp, setTrainingData, setTrainingUserStatus } from '../trainingScreen.slice';
import { CourtLevelUpSyncHandler } from './CourtLevelUpSyncHandler';

afterEach(() => jest.useRealTimers());

test('a new court is announced when the player stands on it; of several, only the highest', async () => {
  jest.useFakeTimers();
  const store = createStore();
  connectStore(store);
  const training = { id: 7, type: 1, round: 1, roundEndsIn: 60, finished: false, startAt: { datetime: '' } } as const;
  store.dispatch(setTrainingData({ training, players: [] }));
  render(
    <Provider store={store}>
      <CourtLevelUpSyncHandler />
    </Provider>,
  );
  const reach = (court: CourtLevelUp['court']) =>
    act(async () => {
      store.dispatch(setTrainingCourtLevelUp({ court, reward: { type: 'mvpPoints', amount: 2 } }));
      await jest.advanceTimersByTimeAsync(1000);
    });
  const stand = (courtNumber: number) =>
    act(() => void store.dispatch(setTrainingUserStatus({ courtNumber, courtPosition: 10 })));
  const announced = () => store.getState().modalSystem.modals.map(({ data }) => data);

  // The figure is still on its way to the new court.
  stand(2);
  await reach(2);
  expect(announced()).toEqual([]);
  stand(1);
  await reach(2);
  await reach(4);
  expect(announced()).toEqual([expect.objectContaining({ courtLevelUp: expect.objectContaining({ court: 4 }) })]);
});
