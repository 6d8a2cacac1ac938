import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL } from '../../core';
import type { Banner, Home, HomeMatch, HomeTraining } from '../../protocol';

type ShownEvent = { match: HomeMatch } | { training: HomeTraining };

const QUALIFIER = 2;
const TRAININGS_EVENT = 3;

interface Given extends Pick<Home, 'displayOrder' | 'matches' | 'trainings'> {
  academyLevel: number;
  banners: readonly Pick<Banner, 'type'>[];
}

/** The cards in the server's order, without those that are not open to the player yet. */
export const shownEvents = ({ displayOrder, matches, trainings, academyLevel, banners }: Given): ShownEvent[] => {
  const isEventOn = banners.some(({ type }) => type === BannerTypes.TRAININGS_EVENT);
  const isPrizeWaiting = trainings.some((one) => one.type === TRAININGS_EVENT && one.finished && one.hasReward);
  const isOpen = ({ type }: HomeTraining) => type !== QUALIFIER || (isEventOn && !isPrizeWaiting);

  return displayOrder.flatMap(({ type, id }): ShownEvent[] => {
    if (type === 'match') {
      const match = matches.find((one) => one.id === id);
      return match ? [{ match }] : [];
    }
    if (type !== 'training' || academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL) return [];
    const training = trainings.find((one) => one.id === id);
    return training && isOpen(training) ? [{ training }] : [];
  });
};
