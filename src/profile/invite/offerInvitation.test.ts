import { updateUserAccountItems, updateUserProfileItems } from '../../core';
import { connectStore } from '../../core/state';
import { setItem } from '../../platform/storage';
import { createStore } from '../../store';
import { lastSeenKey, MODAL_INVITE_FRIENDS_COOLDOWN, offerInvitation } from './offerInvitation';

const NOW = 1_800_000_000_000;
const secondsAgo = (seconds: number) => String(NOW - seconds * 1000);

test.each([
  ['never seen', true, 3, '', true],
  ['seen two days ago to the second', true, 3, secondsAgo(MODAL_INVITE_FRIENDS_COOLDOWN), false],
  ['seen a second earlier', true, 3, secondsAgo(MODAL_INVITE_FRIENDS_COOLDOWN + 1), true],
  ['with all friends there', true, 10, '', false],
  ['without Facebook', false, 3, '', false],
])('the invitation, %s', async (_, syncedWithFacebook, current, lastSeen, isShown) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const store = createStore();
  connectStore(store);
  store.dispatch(updateUserProfileItems({ userId: 7, socialPlatform: 4, syncedWithFacebook }));
  store.dispatch(updateUserAccountItems({ friendsInvites: { current, max: 10, energyRewardAmount: 20 } }));
  await setItem(lastSeenKey(7), lastSeen);
  await offerInvitation();
  expect(store.getState().modalSystem.modals.length).toBe(isShown ? 1 : 0);
});
