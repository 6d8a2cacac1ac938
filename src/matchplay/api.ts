import { post } from '../core';
import type { Id } from '../protocol';

export const toggleEmoji = (matchId: Id, playId: Id, emoji: number) =>
  post(`matches/${matchId}/play/${playId}/emoji`, { emoji });
