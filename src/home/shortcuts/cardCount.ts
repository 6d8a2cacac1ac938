import { useAppSelector } from '../../core';

const count = (hasCalendar: boolean, hasMissions: boolean) => Number(hasCalendar) + Number(hasMissions);

/** The number of cards besides the three permanent ones. */
const useExtraCards = () =>
  useAppSelector(({ homeScreen, userAccount }) => count(homeScreen.hasCalendarRewards, userAccount.hasMissions));

export const useIsSmallCardBackground = () => useExtraCards() > 0;
export const useIsScrollCards = () => useExtraCards() > 1;
