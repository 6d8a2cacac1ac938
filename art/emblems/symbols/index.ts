import type { SymbolDrawing } from './drawing';
import { bear, bull, lion, owl, wolf } from './heads';
import { anchor, bolt, bridge, comet, crown, flame, mountain, tower, wingedBall } from './things';
import { eagle } from './eagle';

/** In the order of their ids, which teams have chosen: new ones come last. */
export const symbols: readonly (() => SymbolDrawing)[] = [
  owl,
  bridge,
  lion,
  wolf,
  eagle,
  bear,
  bull,
  crown,
  bolt,
  flame,
  wingedBall,
  anchor,
  tower,
  mountain,
  comet,
];
