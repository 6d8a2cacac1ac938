import { useAppSelector } from '../../core';

const count = (hasCalendar: boolean, hasMissions: boolean) => Number(hasCalendar) + Number(hasMissions);

/** How many cards come on top of the three that are always there. */
const useExtraCards = () =>
  useAppSelector(({ homeScreen, userAccount }) => count(homeScreen.hasCalendarRewards, userAccount.hasMissions));

export const useIsSmallCardBackground = () => useExtraCards() > 0;
export const useIsScrollCards = () => useExtraCards() > 1;
