import type { PlayStory } from '../../protocol';

/** The players who shoot in a play, those with the most shots first; nobody with equal possession. */
export const shootersOf = ({
  homePossession,
  awayPossession,
  throws,
}: Pick<PlayStory, 'homePossession' | 'awayPossession' | 'throws'>) =>
  homePossession === awayPossession ? [] : [...throws].sort((one, other) => other.points.length - one.points.length);
