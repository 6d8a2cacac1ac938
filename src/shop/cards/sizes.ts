/** Vertical design units of the boxes in which free energy and free gold stand. */
export const FREE_ITEMS_HEIGHT = 36;
