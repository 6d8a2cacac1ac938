import { later, ModalError, ModalExitApp, type ModalViews } from './frame';

/** Every modal kind and its view, which gets the fields of the entry's `data` as its properties. */
export const modals: ModalViews = {
  error: ModalError,
  'exit-app': ModalExitApp,
  generic: ModalError,
  'guest-login-sync': later(async () => (await import('./shell/signIn/ModalGuestLoginSync')).ModalGuestLoginSync),
  'recommended-update': later(
    async () => (await import('./shell/gates/ModalRecommendedUpdate')).ModalRecommendedUpdate,
  ),
};
