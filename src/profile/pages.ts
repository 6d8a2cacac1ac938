import type { RootState } from '../store';
import {
  togglePlayerProfileDeleteAccount,
  togglePlayerProfileEditProfile,
  togglePlayerProfileEditShirt,
  togglePlayerProfileLanguageList,
  togglePlayerProfileLegal,
  togglePlayerProfilePlayerSettings,
  togglePlayerProfileReport,
} from './playerProfile.slice';

/** The pages that can cover the profile, the innermost first. Without a title a page keeps that of the page below. */
const PAGES = [
  { flag: 'deleteAccount', title: '', close: togglePlayerProfileDeleteAccount(false) },
  { flag: 'editShirt', title: '', close: togglePlayerProfileEditShirt(false) },
  { flag: 'editProfile', title: 'Edit', close: togglePlayerProfileEditProfile(false) },
  { flag: 'languageList', title: 'Language', close: togglePlayerProfileLanguageList(false) },
  { flag: 'legal', title: 'Legal', close: togglePlayerProfileLegal(false) },
  { flag: 'reportProfile', title: 'Report', close: togglePlayerProfileReport(false) },
  { flag: 'playerSettings', title: 'Settings', close: togglePlayerProfilePlayerSettings(false) },
] as const;

export type PageFlag = (typeof PAGES)[number]['flag'];

export const innermostPage = ({ playerProfile }: RootState) => PAGES.find(({ flag }) => playerProfile[flag]);

export const pageTitle = ({ playerProfile }: RootState) =>
  PAGES.find(({ flag, title }) => title && playerProfile[flag])?.title ?? 'Profile';

export const hasWayBack = ({ playerProfile }: RootState) => playerProfile.playerSettings || playerProfile.reportProfile;
