/** Those who stand right before us and cheer: we see their backs, dark against the light of what they look at. */
import { type Arm, arms, pose } from './people/arms';
import { whiteKit, worn } from './people/kits';
import { backlit, player } from './people/player';
import { matt } from './solid/materials';
import type { Vec } from './solid/shapes';
import { type Part, photo, place } from './solid/studio';
import { black, mix, type Rgb } from './svg';

interface Fan {
  stance: readonly [Arm, Arm];
  at: Vec;
  lean: number;
}

const { exults, hangs, punches, waves } = arms;

/** From the picture's left edge towards its middle. */
const fans: readonly Fan[] = [
  { stance: [exults, punches], at: [0.08, 0, 0], lean: -5 },
  { stance: [hangs, waves], at: [0.42, -0.2, 0.1], lean: 6 },
];

/** Only at both sides, so that the middle stays free. */
export const frontRow = (w: number, h: number, hue: Rgb) => {
  const span = 1.75,
    half = (span * w) / h / 2;
  const cloth = matt(...mix(hue, black, 0.6));
  const people = ([1, -1] as const).flatMap((side) =>
    fans.flatMap(({ stance: [left, right], at: [x, y, z], lean }, i): Part[] =>
      place(
        player(
          side > 0 ? pose(left, right) : pose(right, left),
          worn({ ...whiteKit, shirt: cloth, trim: cloth, number: undefined }, i * 2 + (side > 0 ? 0 : 5)),
        ),
        { at: [side * (x - half), y, z], turn: [0, 180, side * lean] },
      ),
    ),
  );
  return photo(backlit(people, matt(...hue), { front: 0.07, warm: 0.9, cool: 1.6 }), {
    width: w,
    height: h,
    span,
    look: [0, 1.2],
    distance: 12,
  });
};
