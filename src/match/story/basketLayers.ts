import { easeIn, easeOut, imageLayer, type Key, keys } from '../../ui';
import { atRing, type Side } from './stage';

/** Frames after a ball has reached the ring in which its net is open. */
const OPEN = [4, 9] as const;

/** The opacity of a net that is shown, or hidden, only while a ball falls through. */
const whileOpen = (falls: readonly number[], opacity: number) =>
  keys(
    ...falls.flatMap((frame): Key[] => [
      [frame + OPEN[0] - 1, 100 - opacity],
      [frame + OPEN[0], opacity],
      [frame + OPEN[1], opacity],
      [frame + OPEN[1] + 1, 100 - opacity],
    ]),
  );

/** The ring sways at the frames `hits`. At the frames `falls` a ball falls through: the net bulges, then it swings up. */
export const basketLayers = (colour: Side, hits: readonly number[], falls: readonly number[]) => ({
  nets: [
    imageLayer(`${colour}BasketNetFlared`, [57, 40], {
      name: 'flared net',
      anchor: [28.5, -4.5, 0],
      position: atRing(0, -5.5),
      opacity: whileOpen(falls, 100),
      scale: keys(
        ...falls.flatMap((frame): Key[] => [
          [frame + OPEN[0], [88, 112, 100], easeOut],
          [frame + OPEN[0] + 3, [112, 84, 100], easeIn],
          [frame + OPEN[1], [90, 108, 100]],
        ]),
      ),
    }),
    imageLayer(`${colour}BasketNet`, [37, 40], {
      name: 'net',
      anchor: [18.5, -4.5, 0],
      position: atRing(0, -5.5),
      opacity: whileOpen(falls, 0),
      scale: keys(
        ...falls.flatMap((frame): Key[] => [
          [frame, [100, 100, 100]],
          [frame + 2, [118, 104, 100]],
          [frame + OPEN[0], [112, 112, 100]],
          [frame + OPEN[1], [104, 94, 100]],
          [frame + OPEN[1] + 3, [100, 100, 100]],
        ]),
      ),
    }),
  ],
  basket: imageLayer(`${colour}Basket`, [70, 106], {
    name: 'basket',
    position: atRing(-16, -14.75),
    rotation: keys(
      ...hits.flatMap((frame): Key[] => [
        [frame, 0],
        [frame + 3, -3.4],
        [frame + 6, 1.4],
        [frame + 8, 0],
      ]),
    ),
  }),
});
