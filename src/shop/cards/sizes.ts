/** Vertical units; the height of the boxes for free energy and free gold. */
export const FREE_ITEMS_HEIGHT = 36;
