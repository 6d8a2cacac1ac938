import { later, ModalError, ModalExitApp, type ModalViews } from './frame';

/** Every modal kind and its view, which gets the fields of the entry's `data` as its properties. */
export const modals: ModalViews = {
  'daily-rewards': later(async () => (await import('./events/dailyRewards/ModalDailyRewards')).ModalDailyRewards),
  error: ModalError,
  'exit-app': ModalExitApp,
  generic: ModalError,
  'guest-login-sync': later(async () => (await import('./shell/signIn/ModalGuestLoginSync')).ModalGuestLoginSync),
  'level-up': later(async () => (await import('./events/levelUp/ModalLevelUp')).ModalLevelUp),
  'recommended-update': later(
    async () => (await import('./shell/gates/ModalRecommendedUpdate')).ModalRecommendedUpdate,
  ),
};
