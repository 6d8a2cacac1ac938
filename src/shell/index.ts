export { AuthNavigation } from './AuthNavigation';
export type { GameScreens } from './GameTables';
