import { later } from '../frame';

export { changeLanguage, getUserDetails } from './api';
export { Performance } from './career/Performance';
export { ProfileRowBackground, ProfileSectionBg, SectionTitle, TrophyShelf } from './cards';
export { EditUserAvatar } from './edit/EditUserAvatar';
export { InputContainer } from './edit/InputContainer';
export { checkUserName, USERNAME_VALIDATION_ERRORS } from './edit/userName';
export { FlagButton } from './header/FlagButton';
export { SettingsButtonLayout } from './header/SettingsButtonLayout';
export { innermostPage } from './pages';
export { offerInvitation } from './invite/offerInvitation';
export { offerRatingGift } from './rating/ratingGift';
export { ReportProfile } from './report/ReportProfile';
export { SettingLink } from './settings/SettingInfo';
export { UserId } from './settings/UserId';

/** For modals that show a profile inside themselves. */
export const PlayerProfile = later(async () => (await import('./PlayerProfile')).PlayerProfile);
