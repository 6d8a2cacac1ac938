import type { SearchFilters, SquadPlayer, SquadUser } from '../protocol';
import { createStore } from '../store';
import { updateUserAccountItems } from '../core';
import { joinObstacle } from './joining/joinRule';
import { filterText, searchQuery } from './search/filters';
import { squadItems } from './squad/TabSquad';
import { shortTime } from './squad/TransferRequest';
import {
  type MemberRequest,
  setManagerMenuPlayerId,
  setTeamProfileJoinTeamEnabled,
  setTeamProfileKickReason,
  setTeamProfileRejoinBlocked,
  setTeamProfileSquadPlayers,
  setTeamProfileTeam,
} from './teamProfile.slice';

const avatar = { type: 'uri', data: 'avatar_default' } as const;
const user = (id: number, level: number): SquadUser => ({ id, level, flag: 'ro', avatar, playerUsername: `P${id}` });
const member = (id: number, level: number): SquadPlayer => ({
  user: user(id, level),
  role: 0,
  lastSeen: 0,
  points: 0,
  isBot: false,
});
const request = (id: number): MemberRequest => ({
  user: user(id, 1),
  expiresIn: 60,
  updatedAt: 0,
  approved: false,
  rejected: false,
});

const logo = { shape: 1, pattern: 1, symbol: 1, shapeColor: 1, patternColor: 1, symbolColor: 1, outlineColor: 1 };
const club = { id: 7, name: 'Owls', logo, flag: 'ro', nationalTeam: false, teamLevel: 3, status: 'open' } as const;

// The player's level is 10.
test.each([
  ['a team with room', { players: 29 }, true, false, null],
  ['a team of his own level', { players: 29, minRequiredLevel: 10 }, true, false, null],
  ['a full team', { players: 30 }, true, false, 'full'],
  ['a full team that he has left', { players: 30 }, true, true, 'leftThisSeason'],
  ['a team that he has left, while nobody may change', { players: 29 }, false, true, 'transferWindow'],
  ['a full team above his level, while nobody may change', { players: 30, minRequiredLevel: 11 }, false, true, 'level'],
])('what keeps a player from joining %s', (_, team, isEnabled, hasLeft, obstacle) => {
  const store = createStore();
  store.dispatch(
    updateUserAccountItems({ levelData: { level: 10, levelSkill: 0, levelMaxSkill: 1, levelUpData: [] } }, 'all'),
  );
  store.dispatch(setTeamProfileTeam({ ...club, maxPlayers: 30, minRequiredLevel: 0, ...team }));
  store.dispatch(setTeamProfileJoinTeamEnabled(isEnabled));
  store.dispatch(setTeamProfileRejoinBlocked(hasLeft));
  expect(joinObstacle(store.getState())).toBe(obstacle);
});

test('the page for kicking a member stays open until he has left', () => {
  const store = createStore();
  const isOpenWith = (...ids: number[]) => {
    store.dispatch(setTeamProfileSquadPlayers(ids.map((id) => member(id, 9))));
    return store.getState().teamProfile.kickReason;
  };
  isOpenWith(1, 2, 3);
  store.dispatch(setManagerMenuPlayerId(2));
  store.dispatch(setTeamProfileKickReason(true));
  expect([isOpenWith(1, 2), isOpenWith(1), isOpenWith(1, 2)]).toEqual([true, false, false]);
});

const options: SearchFilters = {
  1: [0, 10, 20, 30],
  2: [
    { id: 900, name: 'Any', flag: '' },
    { id: 901, name: 'Romania', flag: 'ro' },
  ],
  3: [0, 12],
  4: [0, 1, 2],
  5: [0, 50],
};

test.each([
  [1, 0, 'Any'],
  [1, 1, '<10'],
  [1, 2, '10-20'],
  [1, 3, '30+'],
  [2, 1, 'Romania'],
  [3, 1, '<12'],
  [4, 1, 'Open'],
  [4, 2, 'Request'],
  [5, 1, '50+'],
] as const)('team filter %i shows its option %i as "%s"', (type, position, text) => {
  expect(filterText(options, type, position)).toBe(text);
});

test('a team search sends the positions of the filters, but the id of the country', () => {
  const filters = { 1: 2, 2: 0, 3: 0, 4: 1, 5: 0 };
  const sent = { teamLevel: 2, numberOfPlayers: 0, status: 1, minimumPlayerLevel: 0, teamName: 'Owls' };
  expect(searchQuery(filters, options, 'Owls')).toEqual({ ...sent, teamCountry: 900 });
  expect(searchQuery(filters, null, 'Owls')).toEqual({ ...sent, teamCountry: 0 });
});

test('the squad list has a line above the first beginner, and member requests at its end', () => {
  const items = squadItems([member(1, 9), member(2, 3), member(3, 9), member(4, 2)], [request(5)]);
  expect(items.map((item) => ('position' in item ? item.position : item.kind))).toEqual([
    1,
    'requiredLevel',
    2,
    3,
    4,
    'requests',
    5,
  ]);
});

test.each([
  [3601, '2h'],
  [3600, '1h'],
  [3599, '60m'],
  [61, '2m'],
  [60, '1m'],
  [1, '1m'],
])('a member request with %i seconds left shows %s', (seconds, text) => {
  expect(shortTime(seconds)).toBe(text);
});
