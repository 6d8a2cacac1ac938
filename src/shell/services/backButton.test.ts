import {
  addModal,
  chooseTeamFilterMenu,
  setMultipleSession,
  setTeamProfileTransferTeam,
  toggleSearchTeamFiltersMenu,
  updateScreen,
  updateUserProfileItems,
} from '../../core';
import { connectStore } from '../../core/state';
import { toggleHomeScreenCompetitionsList } from '../../home/homeScreen.slice';
import { createStore } from '../../store';
import { goBackOneStep } from './AndroidBackButtonBehaviour';

const modal = (type: 'competition-reward' | 'news' | 'shop' | 'transfers') => addModal({ type });
const filters = toggleSearchTeamFiltersMenu(true);

test.each([
  ['closes the innermost page of the transfers', [modal('transfers'), filters, chooseTeamFilterMenu(2)], 'page'],
  ['closes a team looked at there', [modal('transfers'), setTeamProfileTransferTeam(5)], 'page'],
  ['leaves it to a modal with pages', [modal('news'), modal('shop')], 'signal'],
  ['closes a plain modal', [modal('shop'), modal('news')], 'modal'],
  ['stays with a reward that has to be collected', [modal('competition-reward')], 'nothing'],
  ['leaves it to the competitions', [toggleHomeScreenCompetitionsList(true)], 'signal'],
  ['asks before it leaves the game', [], 'exit'],
  ['leaves a shot to the shot', [updateScreen('Shooting')], 'signal'],
  ['goes back a screen', [updateScreen('Match')], 'screen'],
  ['asks where a team is chosen', [updateScreen('Shooting'), updateUserProfileItems({ userTeamId: 0 })], 'exit'],
  [
    'does nothing under the question which device plays',
    [modal('news'), setMultipleSession('activeSession')],
    'nothing',
  ],
])('a back press %s', async (_, actions, expected) => {
  const store = createStore();
  connectStore(store);
  store.dispatch(updateUserProfileItems({ userTeamId: 1 }));
  store.dispatch(updateScreen('Home'));
  actions.forEach((action) => store.dispatch(action));
  const before = store.getState();
  const goBack = jest.fn();
  goBackOneStep({ canGoBack: () => before.userProfile.userTeamId > 0, goBack });

  const { common, modalSystem, teamProfile, teamTransfers } = store.getState();
  const happened = [
    common.androidBackPressEventFired && 'signal',
    modalSystem.modals.length < before.modalSystem.modals.length && 'modal',
    modalSystem.modals.at(-1)?.type === 'exit-app' && 'exit',
    (teamProfile !== before.teamProfile || teamTransfers !== before.teamTransfers) && 'page',
    goBack.mock.calls.length > 0 && 'screen',
  ].filter(Boolean);
  expect(happened.join() || 'nothing').toBe(expected);

  // Nobody has answered: the next press must find the signal lowered.
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().common.androidBackPressEventFired).toBe(false);
});
