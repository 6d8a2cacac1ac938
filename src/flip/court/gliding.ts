export const PLAYER_MOVE_ANIMATION_DURATION = 600;

/** Animates a figure's position, set by `transform`. */
export const gliding = {
  position: 'absolute',
  bottom: 0,
  transitionProperty: 'transform',
  transitionDuration: PLAYER_MOVE_ANIMATION_DURATION,
  transitionTimingFunction: 'ease-in-out',
} as const;
