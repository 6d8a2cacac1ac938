export { AuthNavigation } from './AuthNavigation';
export { CrashGuard } from './CrashGuard';
export { findPlayer } from './findPlayer';
export type { GameScreens } from './GameTables';
export { AppsFlyer, GoogleDMA, LocalNotificationsCancel } from './services';
