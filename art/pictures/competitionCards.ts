/** Cards of the competitions, lit and unlit. */
import { competition } from '../arena';
import { competitionCard, cyanGlobe, disabled } from '../backdrops';
import { cone } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { photo, place } from '../solid/studio';
import { masked } from '../svg';

const whole = (w: number, h: number) => `<rect width="${w}" height="${h}" fill="#fff"/>`;

const withGlobe =
  (drawing: Drawing): Drawing =>
  (w, h) =>
    drawing(w, h) + masked(cyanGlobe(w * 0.92, h * 0.6, h * 0.5, 0.3), whole(w, h));

const withCones =
  (drawing: Drawing): Drawing =>
  (w, h) =>
    drawing(w, h) +
    `<g opacity="0.5">${photo([...place(cone(), { at: [-0.5, 0, 0] }), ...place(cone(), { at: [0.6, -0.06, 0.5] })], { width: h * 0.56, height: h * 0.5, stands: true }, w - h * 0.66, h * 0.42)}</g>`;

const playoffsCard = competitionCard(competition.playoffs);

const supercupCard = competitionCard(competition.supercup);

const trainingCard = withCones(competitionCard(competition.trainings));

const nationsCard = withGlobe(competitionCard(competition.world_nations_cup));

export const pictures: Drawings = {
  bg_competition_playoffs: playoffsCard,
  bg_competition_playoffs_disabled: disabled(playoffsCard),
  bg_competition_supercup: supercupCard,
  bg_competition_supercup_disabled: disabled(supercupCard),
  bg_competition_training: trainingCard,
  bg_competition_training_disabled: disabled(trainingCard),
  bg_competition_world_nations_cup: nationsCard,
  bg_competition_world_nations_cup_disabled: disabled(nationsCard),
};
