export { AuthNavigation } from './AuthNavigation';
export { findPlayer } from './findPlayer';
export type { GameScreens } from './GameTables';
export { AppsFlyer, GoogleDMA, LocalNotificationsCancel } from './services';
