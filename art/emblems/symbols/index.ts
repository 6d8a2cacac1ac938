import type { SymbolDrawing } from './drawing';
import { bear, bull, dragon, lion, owl, warrior, wolf } from './heads';
import {
  anchor,
  basketball,
  bolt,
  bridge,
  comet,
  crown,
  flame,
  mountain,
  nauticalStar,
  rocket,
  tower,
  wingedBall,
} from './things';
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
  basketball,
  nauticalStar,
  rocket,
  dragon,
  warrior,
];
