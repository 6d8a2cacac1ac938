import type { Scale } from '../core';

/** Sizes in pixels that the cards, the list's snapping and the hints share. */
export const homeSizes = ({ viewportWidth, viewportHeight, vspt }: Scale) => {
  const CARD_HEIGHT = 0.17 * viewportHeight;
  const COMPETITION_CARD_HEIGHT = (0.3 * viewportWidth * 389) / 324;
  return {
    CARD_HEIGHT,
    /** From one card to the next. */
    SCROLL_STEP: CARD_HEIGHT * 1.135,
    COMPETITION_CARD_HEIGHT,
    SHORTCUTS_HEIGHT: COMPETITION_CARD_HEIGHT + vspt(32),
  };
};
