export { AuthNavigation } from './AuthNavigation';
export type { GameScreens } from './GameTables';
export { AppsFlyer, GoogleDMA, LocalNotificationsCancel } from './services';
