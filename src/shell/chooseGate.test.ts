import { createStore } from '../store';
import { chooseGate } from './chooseGate';

const { navigation, userProfile } = createStore().getState();

test.each([
  ['splash', {}, {}],
  ['splash', { appLoading: true, isMaintenance: true }, {}],
  ['maintenance', { appLoading: false, isMaintenance: true, isBanned: true }, {}],
  ['ban', { appLoading: false, isBanned: true, forceUpdate: true }, {}],
  ['update', { appLoading: false, forceUpdate: true }, {}],
  ['signIn', { appLoading: false }, { userTeamId: 5 }],
  ['game', { appLoading: false, isLoggedIn: true }, { userTeamId: 5 }],
  ['teamChoice', { appLoading: false, isLoggedIn: true }, { userName: 'Ana' }],
  ['setUp', { appLoading: false, isLoggedIn: true }, { userName: '' }],
])('the game opens "%s" with the state %j and the player %j', (gate, state, player) => {
  expect(chooseGate({ navigation: { ...navigation, ...state }, userProfile: { ...userProfile, ...player } })).toBe(
    gate,
  );
});
