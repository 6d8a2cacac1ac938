export const SCORED_FRAMES = [0, 59] as const;
export const BLOCKED_FRAMES = [60, 120] as const;
export const SHOT_FRAME_RATE = 29.9700012207031;
export const SHOT_SPEED = 1.2;

/** Milliseconds from the start of the throw to a frame. */
export const timeOf = (frames: number) => (frames / SHOT_FRAME_RATE / SHOT_SPEED) * 1000;
