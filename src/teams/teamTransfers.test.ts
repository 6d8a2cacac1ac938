import {
  removeSearchTeamFilter,
  resetSearchTeamFilters,
  setTeamFilters,
  teamTransfersReducer,
  updateJoinTeamFilters,
} from './teamTransfers.slice';

type Action = Parameters<typeof teamTransfersReducer>[1];

const after = (actions: Action[]) =>
  actions.reduce(teamTransfersReducer, teamTransfersReducer(undefined, { type: '' }));

// The last column: whether a new search starts, which every new record of applied choices does.
test.each<[string, Action[], Action, boolean]>([
  ['nothing was edited', [], setTeamFilters(), false],
  ['a choice was edited', [updateJoinTeamFilters({ 1: 2 })], setTeamFilters(), true],
  ['a choice was set to what it was', [updateJoinTeamFilters({ 1: 0 })], setTeamFilters(), false],
  ['a choice was only edited, not applied', [], updateJoinTeamFilters({ 1: 2 }), false],
  [
    'an applied choice is removed',
    [updateJoinTeamFilters({ 1: 2 }), setTeamFilters()],
    removeSearchTeamFilter(1),
    true,
  ],
  ['a choice that was not made is removed', [], removeSearchTeamFilter(1), false],
  ['applied choices are reset', [updateJoinTeamFilters({ 4: 1 }), setTeamFilters()], resetSearchTeamFilters(), true],
  ['there is nothing to reset', [], resetSearchTeamFilters(), false],
])('a new team search starts only if the applied filters change: %s', (_, earlier, action, searchesAgain) => {
  const before = after(earlier);
  expect(teamTransfersReducer(before, action).finalFilters !== before.finalFilters).toBe(searchesAgain);
});

test('a filter that is removed from the search is also removed from the menu', () => {
  const state = after([updateJoinTeamFilters({ 1: 2, 3: 1 }), setTeamFilters(), removeSearchTeamFilter(1)]);
  expect(state.filters).toEqual({ 1: 0, 2: 0, 3: 1, 4: 0, 5: 0 });
  expect(state.finalFilters).toEqual(state.filters);
});
