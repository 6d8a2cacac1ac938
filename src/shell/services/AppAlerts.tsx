import { useEffect } from 'react';
import { type Alerts, dispatch, secondsLeft, updateAppAlerts, useAppSelector } from '../../core';
import type { RootState } from '../../store';

/** A countdown may end here before it does on the server; what the server says counts at once. */
const hasFreeGold = ({ userAccount: { initialized, dailyRewards }, time }: RootState) => {
  const { hardCurrency, updatedAt } = dailyRewards;
  const isReady = hardCurrency.collectIn === 0 || secondsLeft(hardCurrency.collectIn, updatedAt, time.now) < 0;
  return initialized && isReady;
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
