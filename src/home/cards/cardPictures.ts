import { competitionOf, type PictureName } from '../../core';
import type { HomeMatch, HomeTraining } from '../../protocol';

interface CardPictures {
  court?: PictureName;
  player?: PictureName;
}

const TRAININGS = [
  { court: 'bg_training_card', player: 'bg_player_training' },
  { court: 'bg_training_card_2', player: 'bg_player_training_2' },
  { court: 'bg_training_card_3', player: 'bg_player_training_3' },
] as const satisfies readonly CardPictures[];

/** Cards below each other show different players on different courts. */
export const trainingPictures = ({ id }: Pick<HomeTraining, 'id'>): CardPictures => ({
  ...TRAININGS[id % 3],
});

export const matchPictures = ({
  competition,
  matchday,
  round,
}: Pick<HomeMatch, 'competition' | 'matchday' | 'round'>): CardPictures => {
  const { courts, players } = competitionOf(competition.type) ?? {};
  const day = matchday + round;
  return { court: courts?.[day % 2], player: players?.[day % 3] };
};
