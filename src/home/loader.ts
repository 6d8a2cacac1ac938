import {
  Asker,
  dispatch,
  isFresh,
  ModalTypes,
  readState,
  reasonOf,
  tellOnce,
  unchangedSince,
  updateUserAccountItems,
} from '../core';
import type { Home } from '../protocol';
import type { RootState } from '../store';
import { loadHome } from './api';
import {
  setHomeScreenAcademies,
  setHomeScreenDisplayOrder,
  setHomeScreenFailure,
  setHomeScreenHasCalendarRewards,
  setHomeScreenMatches,
  setHomeScreenMvpAlerts,
  setHomeScreenTrainings,
  toggleHomeScreenIsLoading,
} from './homeScreen.slice';

const hasLists = ({ matches, trainings, displayOrder }: Partial<Home>) =>
  [matches, trainings, displayOrder].every(Array.isArray);

const applyHome = (home: Home, asked: RootState) => {
  const { matches, academies = [], trainings, displayOrder, hasCalendarRewards = false, hasMvpPass, mvpAlerts } = home;
  dispatch(setHomeScreenMatches(matches));
  dispatch(setHomeScreenAcademies(academies));
  dispatch(setHomeScreenTrainings(trainings));
  dispatch(setHomeScreenDisplayOrder(displayOrder));
  dispatch(toggleHomeScreenIsLoading(false));
  dispatch(setHomeScreenFailure(null));
  dispatch(setHomeScreenHasCalendarRewards(hasCalendarRewards));
  dispatch(updateUserAccountItems(unchangedSince(asked.userAccount, readState().userAccount, { hasMvpPass })));
  if (mvpAlerts) dispatch(setHomeScreenMvpAlerts(mvpAlerts));

  const match = matches.find(({ liveMatchGift }) => liveMatchGift);
  if (match) tellOnce(`match ${match.id}`, { type: ModalTypes.LiveMatchReward, data: { match } });
};

/** Loads what Home shows. Only a first load tells that it failed, later ones leave what is there. */
export const createHomeLoader = (request = loadHome) => {
  const asker = new Asker(async () => {
    try {
      const asked = readState();
      const home = await request();
      if (asker.isClosed) return;
      if (!hasLists(home)) throw new Error('Home without its lists');
      applyHome(home, asked);
    } catch (error) {
      if (asker.isClosed || !readState().homeScreen.isLoading) return;
      dispatch(setHomeScreenFailure({ reason: reasonOf(error) }));
    }
  });
  return {
    ask: () => asker.ask(),
    /** On a return, unless it has just been asked. */
    askAgain: (isReturn: boolean) => {
      if (!isReturn || !isFresh(asker.askedAt)) asker.ask();
    },
    end: () => asker.close(),
  };
};
