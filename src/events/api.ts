import { post } from '../core';

export const collectCalendarDailyReward = () => post('shop/collect-calendar-daily-reward');
