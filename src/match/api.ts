import { get, post } from '../core';
import type { Id } from '../protocol';

export const getMatch = (matchId: Id) => get(`matches/${matchId}`);
export const getMatchRewards = (matchId: Id) => get(`matches/${matchId}/reward`);
export const collectMatchRewards = (matchId: Id) => post(`matches/${matchId}/reward`);
export const collectLiveMatchGift = (matchId: Id) => post(`matches/${matchId}/gift`);
