import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openModal, openUnasked } from '../../core';
import { connectStore } from '../../core/state';
import { createStore } from '../../store';
import { collectRoundReward } from '../api';
import { setTrainingData } from '../trainingScreen.slice';
import { RoundRewardKeeper } from './RoundRewardKeeper';

const energyData = { energy: 70, maxEnergy: 50, nextEnergyIn: 60, refillTime: 60 };
jest.mock('../api', () => ({ collectRoundReward: jest.fn(async () => ({ success: true, energyData })) }));

test('a reward that waits below the chat is collected in the last moment of the training, not before', async () => {
  const store = createStore();
  connectStore(store);
  const play = (round: number, roundEndsIn: number) => {
    const training = { id: 7, type: 1, round, roundEndsIn, finished: false, startAt: { datetime: '' } } as const;
    return act(async () => void store.dispatch(setTrainingData({ training, players: [] })));
  };
  openModal({ type: 'chat' });
  openUnasked({
    type: 'training-round-reward',
    data: { trainingId: 7, round: 5, reward: { type: 'energy', amount: 20 } },
  });
  render(
    <Provider store={store}>
      <RoundRewardKeeper />
    </Provider>,
  );
  await play(4, 5);
  await play(5, 500);
  expect(collectRoundReward).not.toHaveBeenCalled();
  await play(5, 10);
  const { modalSystem, userAccount } = store.getState();
  expect([modalSystem.modals.map(({ type }) => type), userAccount.energyData.energy]).toEqual([['chat'], 70]);
});
