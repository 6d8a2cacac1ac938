import { createStore } from '../store';
import { addModal, clearAllModals } from './slices';
import { connectStore } from './state';
import { openOnce } from './openOnce';

test('a new notice opens over other notices, but below what the player has opened himself', () => {
  const store = createStore();
  connectStore(store);
  const shown = () => store.getState().modalSystem.modals.map(({ type }) => type);
  openOnce('event 7', { type: 'missions-completed', data: { id: 7 } });
  openOnce('day', { type: 'daily-rewards' });
  expect(shown()).toEqual(['missions-completed', 'daily-rewards']);

  store.dispatch(clearAllModals());
  store.dispatch(addModal({ type: 'player-profile' }));
  openOnce('event 8', { type: 'missions-raffle-win', data: { id: 8, rewards: [] } });
  openOnce('gift', { type: 'announcements' });
  expect(shown()).toEqual(['announcements', 'missions-raffle-win', 'player-profile']);
});
