import { StyleSheet } from 'react-native';
import { competitionOf, scatter } from '../../core';
import {
  builtOnce,
  type Colour,
  easeOut,
  fill,
  group,
  keys,
  Lottie,
  lottieDocument,
  rectangle,
  shapeLayer,
} from '../../ui';
import { useHasPassed } from '../useHasPassed';

const SIZE = [1080, 1920] as const;
const FRAMES = 90;
const PIECES = 34;
const GOLD: Colour = [255, 204, 64];
const WHITE: Colour = [235, 238, 246];
const MIXED: readonly Colour[] = [GOLD, [243, 105, 6], [0, 148, 246], [122, 76, 226], WHITE];

/** The winner's own colour beside gold and white. */
export const confettiColours = (own?: Colour): readonly Colour[] => (own ? [own, GOLD, own, WHITE] : MIXED);

/** Shot up from both sides of the modal; it falls there, turning in the air, and leaves faces, words and buttons free. */
const piece = (index: number, colours: readonly Colour[]) => {
  const side = index % 2 ? 1 : -1;
  const wide = scatter(index, 0.618);
  const high = scatter(index, 0.414);
  const start = [SIZE[0] / 2 + side * 560, 1150, 0];
  const x = SIZE[0] / 2 + side * (530 - wide * 210);
  const top = [x, 250 + high * 520, 0];
  const end = [SIZE[0] / 2 + side * (550 - wide * 150), 2000 + scatter(index, 0.732) * 1100, 0];
  const shot = Math.round(scatter(index, 0.27) * 8);
  const turn = 180 + wide * 540;
  const flips = [0, 1, 2, 3, 4, 5].map((flip) => [shot + 10 + flip * 13, [100, flip % 2 ? 24 : 100, 100]] as const);
  return shapeLayer(
    [
      group([
        rectangle([30 + high * 26, 20 + wide * 16], [0, 0], 3),
        fill(colours[(index >> 1) % colours.length] ?? GOLD),
      ]),
    ],
    {
      name: 'Piece',
      from: shot,
      position: keys([shot, start, easeOut], [shot + 24, top, [0.4, 0, 0.9, 0.7]], [FRAMES - 2, end]),
      rotation: keys([shot, 0], [FRAMES - 2, side * turn]),
      scale: keys(...flips),
    },
  );
};

const confettiOf = builtOnce((own?: Colour) => {
  const colours = confettiColours(own);
  return lottieDocument({
    name: 'Confetti',
    size: SIZE,
    frames: [0, FRAMES],
    layers: Array.from({ length: PIECES }, (_, index) => piece(index, colours)),
  });
});

interface ConfettiAnimationProps {
  competitionType?: number;
  /** The winner's colour, where no competition gives one. */
  colour?: Colour;
  /** Milliseconds. */
  after?: number;
}

/** Flies once over the whole of its parent, for a competition in its colours. */
export function ConfettiAnimation({
  competitionType = 0,
  colour = competitionOf(competitionType)?.colour,
  after = 0,
}: ConfettiAnimationProps) {
  const isDue = useHasPassed(after);
  return isDue && <Lottie document={confettiOf(colour)} autoPlay resizeMode="cover" style={StyleSheet.absoluteFill} />;
}
