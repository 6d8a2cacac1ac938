import { useAppSelector } from '../../core';
import type { Id } from '../../protocol';

/** A player's current emoji; 0 for none. */
export const useEmoji = (userId: Id) =>
  useAppSelector(({ matchPlayScreen }) => matchPlayScreen.emojis.find((entry) => entry.userId === userId)?.emoji ?? 0);
