import { createStore } from '../store';
import { addModal, clearAllModals } from './slices';
import { connectStore } from './state';
import { tellOnce } from './telling';

test('news goes over other news, but waits below what the player has opened himself', () => {
  const store = createStore();
  connectStore(store);
  const shown = () => store.getState().modalSystem.modals.map(({ type }) => type);
  tellOnce('event 7', { type: 'missions-completed', data: { id: 7 } });
  tellOnce('day', { type: 'daily-rewards' });
  expect(shown()).toEqual(['missions-completed', 'daily-rewards']);

  store.dispatch(clearAllModals());
  store.dispatch(addModal({ type: 'player-profile' }));
  tellOnce('event 8', { type: 'missions-raffle-win', data: { id: 8, rewards: [] } });
  tellOnce('gift', { type: 'announcements' });
  expect(shown()).toEqual(['announcements', 'missions-raffle-win', 'player-profile']);
});
