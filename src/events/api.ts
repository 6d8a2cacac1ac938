import { get, post } from '../core';

export const collectCalendarDailyReward = () => post('shop/collect-calendar-daily-reward');
export const getLuckySeason = () => get('lucky-season/rewards');
export const collectLuckySeason = () => post('lucky-season/collect');
