import { ModalTypes, openUntilSettled } from '../../core';
import type { Id, Reward } from '../../protocol';

export interface RatingGift {
  id: Id;
  rewards: Reward[];
}

export const nameOfRatingGift = ({ id }: RatingGift) => `rating gift ${id}`;

export const offerRatingGift = (rateAppGift: RatingGift) =>
  openUntilSettled(nameOfRatingGift(rateAppGift), { type: ModalTypes.RatingReward, data: { rateAppGift } });
