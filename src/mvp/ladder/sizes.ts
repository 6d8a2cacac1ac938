/** Vertical design units. */
export const MVP_REWARD_CONTAINER_HEIGHT = 36;
export const MVP_REWARD_CARD_HEIGHT = 34;
/** Of the strip that lies over the ladder's lower end. */
export const PASS_BAR_HEIGHT = 30;
