import { getRandomNumber } from '../../core';
import type { Shirt } from '../../protocol';
import { SHIRTS } from '../shirts';

/** A shirt for a new player, in different colours. */
export const getRandomShirt = (): Shirt => {
  const colors = Object.keys(SHIRTS.colors).map(Number);
  const takeColor = () => colors.splice(getRandomNumber(0, colors.length - 1), 1)[0] ?? 1;
  return {
    shirtNumber: String(getRandomNumber(1, 99)),
    pattern: getRandomNumber(1, Object.keys(SHIRTS.patterns).length),
    mainColor: takeColor(),
    secondaryColor: takeColor(),
    textColor: takeColor(),
    backgroundColor: takeColor(),
  };
};
