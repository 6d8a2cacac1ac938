import { get, post } from '../core';

export const collectCalendarDailyReward = () => post('shop/collect-calendar-daily-reward');
export const getLuckySeason = () => get('lucky-season/rewards');
export const collectLuckySeason = () => post('lucky-season/collect');
export const getMissions = () => get('missions');
export const collectMission = (missionId: number) => post('missions/collect', { missionId });
export const collectMedalGift = (id: number) => post('missions/collect-gift', { id });
export const getAdventCalendar = () => get('calendar-reward/calendar-gifts/winter');
export const collectAdventGift = () => post('calendar-reward/collect-gift/winter');
