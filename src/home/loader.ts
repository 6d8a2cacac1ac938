import { addModal, dispatch, ModalTypes, readState, updateUserAccountItems } from '../core';
import type { Home } from '../protocol';
import { loadHome } from './api';
import {
  setHomeScreenAcademies,
  setHomeScreenDisplayOrder,
  setHomeScreenHasCalendarRewards,
  setHomeScreenMatches,
  setHomeScreenMvpAlerts,
  setHomeScreenTrainings,
  toggleHomeScreenHasFailed,
  toggleHomeScreenIsLoading,
} from './homeScreen.slice';

const PAUSE = 1000;

const hasLists = ({ matches, trainings, displayOrder }: Partial<Home>) =>
  [matches, trainings, displayOrder].every(Array.isArray);

const applyHome = (home: Home) => {
  const { matches, academies = [], trainings, displayOrder, hasCalendarRewards = false, hasMvpPass, mvpAlerts } = home;
  dispatch(setHomeScreenMatches(matches));
  dispatch(setHomeScreenAcademies(academies));
  dispatch(setHomeScreenTrainings(trainings));
  dispatch(setHomeScreenDisplayOrder(displayOrder));
  dispatch(toggleHomeScreenIsLoading(false));
  dispatch(toggleHomeScreenHasFailed(false));
  dispatch(setHomeScreenHasCalendarRewards(hasCalendarRewards));
  dispatch(updateUserAccountItems({ hasMvpPass }));
  if (mvpAlerts) dispatch(setHomeScreenMvpAlerts(mvpAlerts));

  const match = matches.find(({ liveMatchGift }) => liveMatchGift);
  if (match) dispatch(addModal({ type: ModalTypes.LiveMatchReward, data: { match } }));
};

/**
 * Loads what Home shows, at most once a second: who asks earlier gets it when the second is over. Only a first load tells
 * that it failed, later ones leave what is there.
 */
export const createHomeLoader = (request = loadHome) => {
  let sentAt = -Infinity;
  let sent = 0;
  let applied = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const load = async () => {
    const turn = ++sent;
    sentAt = Date.now();
    try {
      const home = await request();
      // A newer answer may have overtaken this one, or the player has left the game.
      if (turn <= applied) return;
      if (!hasLists(home)) throw new Error('Home without its lists');
      applied = turn;
      applyHome(home);
    } catch {
      if (turn > applied && readState().homeScreen.isLoading) dispatch(toggleHomeScreenHasFailed(true));
    }
  };

  return {
    ask() {
      clearTimeout(timer);
      const wait = Math.min(sentAt + PAUSE - Date.now(), PAUSE);
      if (wait > 0) timer = setTimeout(load, wait);
      else void load();
    },
    end() {
      clearTimeout(timer);
      applied = Infinity;
    },
  };
};
