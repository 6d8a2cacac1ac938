import { competitionOf, CUPS_ROUND_TITLES, translate } from '../../core';
import { CUP_TYPE, LEAGUE_TYPE, PLAYOFFS_TYPE, type UserEventOf, WORLD_NATIONS_CUP_TYPE } from '../../protocol';

export type EndedCompetition = UserEventOf<'COMPETITION_ENDED'>['competition'];

interface Result {
  text: string;
  values?: Record<string, string | number>;
}

const SEMI_FINALS = 3;
const FINALS = 4;

const LEAGUE_PLACES = ['Won the League Trophy', 'RANKED 2ND', 'RANKED 3RD'];
const PLAYOFF_ROUNDS = [
  { lost: 'Lost in <b>GROUP STAGE</b>', won: 'Qualified for <b>QUARTER FINALS</b>' },
  { lost: 'Lost in <b>QUARTER FINALS</b>', won: 'Qualified for <b>SEMI-FINALS</b>' },
  { lost: '', won: 'Qualified for <b>FINALS</b>' },
];

const finalsResult = (type: number, position: number) => {
  const { name } = competitionOf(type) ?? {};
  if (position === 1) return name ? `Won the ${name} Trophy` : '';
  return ['Lost in <b>FINAL</b>', 'Finished 3rd', 'Finished 4th'][position - 2] ?? '';
};

/** The result of the player's team; the text is empty if there is none. */
export const competitionResult = ({ type, round, position = 0, winner }: EndedCompetition): Result => {
  if (type === LEAGUE_TYPE) {
    return { text: LEAGUE_PLACES[position - 1] ?? (position ? 'RANKED #position#TH' : ''), values: { position } };
  }
  if (round === FINALS) return { text: finalsResult(type, position) };
  if (round === SEMI_FINALS && !winner) return { text: 'Qualified for 3rd Place Match' };
  if (type === PLAYOFFS_TYPE) return { text: PLAYOFF_ROUNDS[round - 1]?.[winner ? 'won' : 'lost'] ?? '' };
  if (type === CUP_TYPE) {
    const competitionRound = translate(CUPS_ROUND_TITLES[round] ?? '');
    return { text: `${winner ? 'Won' : 'Lost'} in <b>#competitionRound#</b>`, values: { competitionRound } };
  }
  if (type === WORLD_NATIONS_CUP_TYPE) {
    return { text: `${winner ? 'Won' : 'Lost'} in <b>ROUND #number#</b>`, values: { number: round } };
  }
  return { text: '' };
};

/** Who comes second or third gets a cup too, if the competition has one for this place. */
export const cupPlace = ({ type, round, position = 0 }: EndedCompetition) => {
  const [first, ...others] = competitionOf(type)?.trophies ?? [];
  const cup = others[position - 2];
  const isDecided = type === LEAGUE_TYPE || round === FINALS;
  return isDecided && cup && cup !== first ? position : undefined;
};
