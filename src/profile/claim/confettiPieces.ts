import { competitionOf, scatter } from '../../core';
import { confettiColours } from '../../frame';
import { easeOut, fill, group, keys, rectangle, shapeLayer } from '../../ui';

const PIECES = 22;

/** Pieces that are thrown up behind the trophy and fall; on a canvas of 500 x 600. */
export const confettiPieces = (type: number, start: number, end: number) =>
  Array.from({ length: PIECES }, (_, index) => {
    const colours = confettiColours(competitionOf(type)?.colour);
    const wide = scatter(index, 0.618) - 0.5;
    const high = scatter(index, 0.414);
    const colour = colours[index % colours.length] ?? [255, 255, 255];
    const top = [250 + wide * 460, 40 + high * 180, 0];
    const flips = [0, 1, 2, 3, 4].map((flip) => [start + flip * 12, [100, flip % 2 ? 15 : 100, 100]] as const);
    return shapeLayer([group([rectangle([16 + high * 8, 10 + high * 6], [0, 0], 2), fill(colour)])], {
      name: 'confetti',
      from: start,
      position: keys(
        [start, [250, 220, 0], easeOut],
        [start + 14, top, [0.4, 0, 0.9, 0.7]],
        [end - 1, [250 + wide * 560, 560 + high * 60, 0]],
      ),
      rotation: keys([start, 0], [end - 1, wide * 900]),
      scale: keys(...flips),
      opacity: keys([end - 16, 100], [end - 2, 0]),
    });
  });
