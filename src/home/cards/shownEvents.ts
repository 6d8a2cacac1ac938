import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL } from '../../core';
import { type Banner, type Home, type HomeTraining, TRAINING_TYPES } from '../../protocol';
import type { ShownMatch } from '../homeScreen.slice';

type ShownEvent = { match: ShownMatch } | { training: HomeTraining };

interface Given extends Pick<Home, 'displayOrder' | 'trainings'> {
  matches: readonly ShownMatch[];
  academyLevel: number;
  banners: readonly Pick<Banner, 'type'>[];
}

/** The cards in the server's order, without those that are not open to the player yet. */
export const shownEvents = ({ displayOrder, matches, trainings, academyLevel, banners }: Given): ShownEvent[] => {
  const isEventOn = banners.some(({ type }) => type === BannerTypes.TRAININGS_EVENT);
  const isPrizeWaiting = trainings.some((one) => one.type === TRAINING_TYPES.EVENT && one.finished && one.hasReward);
  const isOpen = ({ type }: HomeTraining) => type !== TRAINING_TYPES.QUALIFIER || (isEventOn && !isPrizeWaiting);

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
