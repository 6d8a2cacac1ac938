import { translate } from '../../core';
import type { Trophy } from '../../protocol';

const PLACES = { 1: 'first place', 2: 'second place', 3: 'third place' } as const;

/** "Cup: second place, season 58" */
export const spokenSeasonTrophy = ({ name, won, place = 1 }: Trophy, seasonNumber: number) => {
  const season = translate('SEASON #number#').replace('#number#', String(seasonNumber));
  return `${translate(name)}: ${translate(won ? PLACES[place] : 'not won')}, ${season.toLowerCase()}`;
};

/** "Cup: first place 2, third place 1" */
export const spokenCareerTrophy = ({ name, count = 0, variants = [] }: Trophy) => {
  const places = variants
    .filter(({ total }) => total > 0)
    .map(({ place = 1, total }) => `${translate(PLACES[place])} ${total}`);
  return `${translate(name)}: ${places.join(', ') || (count > 0 ? count : translate('not won'))}`;
};
