export const PLAYER_MOVE_ANIMATION_DURATION = 600;

/** For a figure on a track, which changes its place by `transform`. */
export const gliding = {
  position: 'absolute',
  bottom: 0,
  transitionProperty: 'transform',
  transitionDuration: PLAYER_MOVE_ANIMATION_DURATION,
  transitionTimingFunction: 'ease-in-out',
} as const;
