import { drawnElsewhere, later, ModalError, ModalExitApp, type ModalViews } from './frame';

/** Every modal kind and its view, which gets the fields of the entry's `data` as its properties. */
export const modals: ModalViews = {
  'academy-ranking': later(async () => (await import('./flip/academy/ModalAcademyRanking')).ModalAcademyRanking),
  'academy-rewards': later(async () => (await import('./flip/academy/ModalAcademyRewards')).ModalAcademyRewards),
  'daily-rewards': later(async () => (await import('./events/dailyRewards/ModalDailyRewards')).ModalDailyRewards),
  error: ModalError,
  'exit-app': ModalExitApp,
  generic: ModalError,
  'guest-login-sync': later(async () => (await import('./shell/signIn/ModalGuestLoginSync')).ModalGuestLoginSync),
  'invite-friends': later(async () => (await import('./profile/invite/ModalInviteFriends')).ModalInviteFriends),
  'kicked-out': later(async () => (await import('./teams/notices/ModalKickedOut')).ModalKickedOut),
  'kicked-player': later(async () => (await import('./teams/notices/ModalKickedPlayer')).ModalKickedPlayer),
  'level-up': later(async () => (await import('./events/levelUp/ModalLevelUp')).ModalLevelUp),
  'no-energy-offer': later(async () => (await import('./shop/refused/ModalNoEnergyOffer')).ModalNoEnergyOffer),
  'no-hard-currency': later(async () => (await import('./shop/refused/ModalNoHardCurrency')).ModalNoHardCurrency),
  'player-appointed-captain': later(
    async () => (await import('./teams/notices/ModalPlayerAppointedCaptain')).ModalPlayerAppointedCaptain,
  ),
  'player-profile': later(async () => (await import('./profile/PlayerProfile')).PlayerProfile),
  'recommended-update': later(
    async () => (await import('./shell/gates/ModalRecommendedUpdate')).ModalRecommendedUpdate,
  ),
  shop: later(async () => (await import('./shop/ModalShop')).ModalShop),
  'team-merged': later(async () => (await import('./teams/notices/ModalTeamMerged')).ModalTeamMerged),
  'team-profile': later(async () => (await import('./teams/profile/TeamProfile')).TeamProfile),
  transfers: later(async () => (await import('./teams/transfers/ModalTransfers')).ModalTransfers),
  'transfer-approved': drawnElsewhere,
  'welcome-team': drawnElsewhere,
};
