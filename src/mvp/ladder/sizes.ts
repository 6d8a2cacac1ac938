/** Vertical design units. */
export const MVP_REWARD_CONTAINER_HEIGHT = 36;
export const MVP_REWARD_CARD_HEIGHT = 34;
/** The height of the bar that covers the ladder's lower end. */
export const PASS_BAR_HEIGHT = 30;
