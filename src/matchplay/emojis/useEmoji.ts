import { useAppSelector } from '../../core';
import type { Id } from '../../protocol';

/** What a player has last shown to the others; 0 for nothing. */
export const useEmoji = (userId: Id) =>
  useAppSelector(({ matchPlayScreen }) => matchPlayScreen.emojis.find((entry) => entry.userId === userId)?.emoji ?? 0);
