import { get } from '../core';
import type { Id } from '../protocol';

export const getMatch = (matchId: Id) => get(`matches/${matchId}`);
