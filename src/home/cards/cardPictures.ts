import { competitionOf, type PictureName } from '../../core';
import type { HomeMatch, HomeTraining } from '../../protocol';

interface CardPictures {
  court?: PictureName;
  player?: PictureName;
}

const TRAINED = ['bg_player_training', 'bg_player_training_2', 'bg_player_training_3'] as const;

/** Cards below each other show different players. */
export const trainingPictures = ({ id }: Pick<HomeTraining, 'id'>): CardPictures => ({
  court: 'bg_training_card',
  player: TRAINED[id % 3],
});

export const matchPictures = ({
  competition,
  matchday,
  round,
}: Pick<HomeMatch, 'competition' | 'matchday' | 'round'>): CardPictures => {
  const { court, players } = competitionOf(competition.type) ?? {};
  return { court, player: players?.[(matchday + round) % 3] };
};
