// In vertical units:
export const SQUAD_SEPARATOR_HEIGHT = 15;
/** A request's countdown; on long screens it scales with the width. */
export const STATUS_CONTAINER_WIDTH = 40;

// In horizontal units:
/** The captain's buttons for a request. */
export const MANAGER_ACTIONS_CONTAINER_WIDTH = 78;
/** The captain's button for a member. */
export const MENU_CONTAINER_WIDTH = 30;
