import type { PlayStory } from '../../protocol';

/** Who shoots in a play, the busiest first; with equal possession nobody does. */
export const shootersOf = ({
  homePossession,
  awayPossession,
  throws,
}: Pick<PlayStory, 'homePossession' | 'awayPossession' | 'throws'>) =>
  homePossession === awayPossession ? [] : [...throws].sort((one, other) => other.points.length - one.points.length);
