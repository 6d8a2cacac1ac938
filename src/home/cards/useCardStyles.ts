import { createStyles } from '../../core';

/** Styles that all cards share. */
export const useCardStyles = createStyles(({ vspt, text }) => ({
  /** Above the dim layer of the first-time hints. */
  hinted: { zIndex: 10 },
  fullPicture: { width: '100%', height: '100%' },
  overPicture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  headerIcon: { height: vspt(7) },
  headerText: text.p8,
  trophy: { height: vspt(8) },
}));
