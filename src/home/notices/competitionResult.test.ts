import {
  CUP_TYPE,
  LEAGUE_TYPE,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE as WORLD_CUP,
} from '../../protocol';
import { connectStore } from '../../core/state';
import { createStore } from '../../store';
import { competitionResult, cupPlace } from './competitionResult';

const UNKNOWN = 6;

beforeAll(() => connectStore(createStore()));

test.each([
  [LEAGUE_TYPE, { position: 1 }, 'Won the League Trophy'],
  [LEAGUE_TYPE, { position: 7 }, 'RANKED #position#TH'],
  [LEAGUE_TYPE, { position: 0 }, ''],
  [CUP_TYPE, { round: 1, winner: true }, 'Won in <b>#competitionRound#</b>'],
  [CUP_TYPE, { round: 4, position: 2 }, 'Lost in <b>FINAL</b>'],
  [PLAYOFFS_TYPE, { round: 1 }, 'Lost in <b>GROUP STAGE</b>'],
  [PLAYOFFS_TYPE, { round: 3 }, 'Qualified for 3rd Place Match'],
  [PLAYOFFS_TYPE, { round: 3, winner: true }, 'Qualified for <b>FINALS</b>'],
  [SUPERCUP_TYPE, { round: 4, position: 1, winner: true }, 'Won the Supercup Trophy'],
  [WORLD_CUP, { round: 2 }, 'Lost in <b>ROUND #number#</b>'],
  [UNKNOWN, { round: 4, position: 1, winner: true }, ''],
])('the end of a competition of type %i with %o is announced as "%s"', (type, end, text) => {
  expect(competitionResult({ type, round: 0, position: 0, winner: false, hasTrophy: false, ...end }).text).toBe(text);
});

test.each([
  [LEAGUE_TYPE, { position: 3 }, 3],
  [LEAGUE_TYPE, { position: 4 }, undefined],
  [CUP_TYPE, { round: 4, position: 2 }, 2],
  [PLAYOFFS_TYPE, { round: 3, position: 2 }, undefined],
  [SUPERCUP_TYPE, { round: 4, position: 2 }, undefined],
  [UNKNOWN, { round: 4, position: 2 }, undefined],
])('the end of a competition of type %i with %o brings the cup of place %s', (type, end, place) => {
  expect(cupPlace({ type, round: 0, winner: false, hasTrophy: false, ...end })).toBe(place);
});
