import { updateUserAccountItems, updateUserProfileItems } from '../../core';
import { connectStore } from '../../core/state';
import { setItem } from '../../platform/storage';
import { createStore } from '../../store';
import { lastSeenKey, MODAL_INVITE_FRIENDS_COOLDOWN, offerInvitation } from './offerInvitation';

const NOW = 1_800_000_000_000;
const secondsAgo = (seconds: number) => String(NOW - seconds * 1000);

test.each([
  ['is shown if the player has never seen it', true, 3, '', true],
  ['is not shown again within two days', true, 3, secondsAgo(MODAL_INVITE_FRIENDS_COOLDOWN), false],
  ['is shown again after two days', true, 3, secondsAgo(MODAL_INVITE_FRIENDS_COOLDOWN + 1), true],
  ['is not shown if all friends have joined', true, 10, '', false],
  ['is not shown without Facebook', false, 3, '', false],
])('the invitation of friends %s', async (_, syncedWithFacebook, current, lastSeen, isShown) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const store = createStore();
  connectStore(store);
  store.dispatch(updateUserProfileItems({ userId: 7, socialPlatform: 4, syncedWithFacebook }));
  store.dispatch(updateUserAccountItems({ friendsInvites: { current, max: 10, energyRewardAmount: 20 } }));
  await setItem(lastSeenKey(7), lastSeen);
  await offerInvitation();
  expect(store.getState().modalSystem.modals.length).toBe(isShown ? 1 : 0);
});
