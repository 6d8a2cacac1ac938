/*
 * Requests for reading, collecting and boosting MVP tiers; `collectTier` sends `previousSeason`
 * only when it is true, `activateBooster` in either case.
 */
import { get, post } from '../core';

export const getMvp = () => get('mvp');
export const getMvpPass = () => get('shop/mvp-pass');
export const markNewTierSeen = () => post('mvp/alert');
export const collectTier = (tier: number, previousSeason: boolean) =>
  post('mvp', previousSeason ? { tier, previousSeason } : { tier });
export const activateBooster = (tier: number, previousSeason: boolean) => post('mvp', { tier, previousSeason });
