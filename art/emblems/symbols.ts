/**
 * The symbols of the crests. `body` is what shows in the symbol's colour; `dark` are filled forms and `lines` strokes
 * in the colour of the outline. `half` stands for the left half of a figure that is the same on both sides.
 */
export interface SymbolDrawing {
  body: readonly string[];
  dark?: readonly string[];
  /** Taken out of the dark forms again, such as the light in an eye. */
  light?: readonly string[];
  lines?: readonly (readonly [d: string, width: number])[];
  half?: boolean;
  contour?: number;
}

export const symbols: Record<string, SymbolDrawing> = {
  owl: {
    half: true,
    body: ['M150 92C130 82 112 80 100 74L52 46C58 70 54 88 50 108C42 150 56 192 88 218C108 234 130 240 151 244V92Z'],
  },
  bridge: {
    half: true,
    body: ['M43 190H151V216H43Z'],
  },
};
