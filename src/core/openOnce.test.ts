import { createStore } from '../store';
import { addModal, clearAllModals } from './slices';
import { connectStore } from './state';
import { openModal, openUnasked } from './openModal';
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

test('a press brings its page to the front, as it was left or with other data; what nobody has asked for waits below', () => {
  const store = createStore();
  connectStore(store);
  const queue = () => store.getState().modalSystem.modals;
  const shown = () => queue().map(({ type }) => type);
  const profileOf = (profileId: number) => ({ type: 'player-profile', data: { profileId } }) as const;
  openModal(profileOf(1));
  openModal({ type: 'shop' });
  const [profile] = queue();
  openModal(profileOf(1));
  expect([shown(), queue().at(-1)]).toEqual([['shop', 'player-profile'], profile]);
  openModal(profileOf(2));
  expect([shown(), queue().at(-1)?.data]).toEqual([['shop', 'player-profile'], { profileId: 2 }]);

  openUnasked({ type: 'level-up' });
  openUnasked({ type: 'level-up' });
  openUnasked({ type: 'shop' });
  expect(shown()).toEqual(['level-up', 'shop', 'player-profile']);
  openModal({ type: 'level-up' });
  expect(shown()).toEqual(['shop', 'player-profile', 'level-up']);

  // Of two messages that wait, only the newest is told.
  openUnasked({ type: 'generic', data: { message: 'One' } });
  openUnasked({ type: 'generic', data: { message: 'Two' } });
  expect(shown()).toEqual(['generic', 'shop', 'player-profile', 'level-up']);
});
