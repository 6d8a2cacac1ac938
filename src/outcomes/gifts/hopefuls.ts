import type { PictureName } from '../../core';
import type { Id } from '../../protocol';

const HOPEFULS = ['tavi', 'sora', 'okoro', 'holm', 'reya', 'ren'] as const;

/** Who stands behind the cards of these players. A player has the same face each time, unless one beside him has it already. */
export const hopefulsOf = (players: readonly Id[]) =>
  players.reduce<PictureName[]>((taken, player) => {
    const first = player % HOPEFULS.length;
    const queue = [...HOPEFULS.slice(first), ...HOPEFULS].map((name) => `hopeful_${name}` as const);
    return [...taken, queue.find((name) => !taken.includes(name)) ?? 'hopeful_tavi'];
  }, []);
