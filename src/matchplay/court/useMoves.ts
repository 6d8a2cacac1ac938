import { useState } from 'react';
import { useScale, useTimeout } from '../../core';
import { foldedPoint, pointOf, type Slot } from './slots';

const SWING = 12;
const SWING_TIME = 350;

interface Standing {
  slot: Slot;
  isFolded: boolean;
}

const moving = (transitionDuration: number, transitionDelay = 0) =>
  ({ transitionProperty: 'transform', transitionDuration, transitionDelay }) as const;

/** The animations for moving across the court, moving up or down, and changing size. */
const CHANGING = { across: moving(SWING_TIME), upwards: moving(700), growing: moving(0) };
const FOLDING = { across: moving(500, 150), upwards: moving(700, 150), growing: moving(315, 535) };
const UNFOLDING = { across: moving(500, 350), upwards: moving(700, 150), growing: moving(315, 150) };

/** Moves a card to its place on the court: it swings past others on the way, and hides behind the supporters' number. */
export const useMoves = ({ slot, isFolded, isAwayTeam }: Standing & { isAwayTeam: boolean }) => {
  const scale = useScale();
  const [move, setMove] = useState({ slot, isFolded, times: CHANGING, swing: 0 });
  if (move.isFolded !== isFolded) {
    setMove({ slot, isFolded, times: isFolded ? FOLDING : UNFOLDING, swing: 0 });
  } else if (move.slot !== slot) {
    setMove({ slot, isFolded, times: CHANGING, swing: isFolded ? 0 : Math.sign(move.slot - slot) * SWING });
  }
  useTimeout(() => setMove({ ...move, swing: 0 }), move.swing !== 0 && SWING_TIME, move);

  const { x, y } = isFolded ? foldedPoint(scale) : pointOf(slot, scale);
  const translateX = (isAwayTeam ? x : -x) + scale.vspt(move.swing);
  const { across, upwards, growing } = move.times;
  return {
    across: { ...across, transform: [{ translateX }] },
    upwards: { ...upwards, transform: [{ translateY: y }] },
    growing: { ...growing, transform: [{ scale: isFolded ? 0 : 1 }] },
  };
};
