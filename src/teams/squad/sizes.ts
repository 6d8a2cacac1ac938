// In vertical units:
export const SQUAD_SEPARATOR_HEIGHT = 15;
/** Of a request's countdown; on long screens it follows the width. */
export const STATUS_CONTAINER_WIDTH = 40;

// In horizontal units:
/** Of the captain's answers to a request. */
export const MANAGER_ACTIONS_CONTAINER_WIDTH = 78;
/** Of the captain's pencil. */
export const MENU_CONTAINER_WIDTH = 30;
