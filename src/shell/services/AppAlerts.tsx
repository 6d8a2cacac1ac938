import { useEffect } from 'react';
import { type Alerts, dispatch, secondsLeft, updateAppAlerts, useAppSelector } from '../../core';
import type { RootState } from '../../store';

const hasFreeGold = ({ userAccount, time }: RootState) => {
  const { hardCurrency, updatedAt } = userAccount.dailyRewards;
  return userAccount.initialized && secondsLeft(hardCurrency.collectIn, updatedAt, time.now) < 0;
};

const hasNews = ({ alerts }: RootState) =>
  alerts.lastNewsEventId > alerts.lastSeenNewsEventId || alerts.hasExpiringNewsEvents;

const hasTrophies = ({ alerts }: RootState) => alerts.hasUncollectedTrophies;

type Flag = 'hasShopAlert' | 'hasNewsEventsAlert' | 'hasPlayerProfileAlert';

function Alert({ flag, isOn }: { flag: Flag & keyof Alerts; isOn: (state: RootState) => boolean }) {
  const value = useAppSelector(isOn);
  useEffect(() => {
    dispatch(updateAppAlerts({ [flag]: value }));
  }, [flag, value]);
  return null;
}

/** Updates the alerts on the header and the menu. */
export function AppAlerts() {
  return (
    <>
      <Alert flag="hasShopAlert" isOn={hasFreeGold} />
      <Alert flag="hasNewsEventsAlert" isOn={hasNews} />
      <Alert flag="hasPlayerProfileAlert" isOn={hasTrophies} />
    </>
  );
}
