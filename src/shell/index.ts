export { AuthNavigation } from './AuthNavigation';
export { CrashGuard } from './CrashGuard';
export { findPlayer } from './findPlayer';
export { AppsFlyer, GoogleDMA, LocalNotificationsCancel } from './services';
