import { setTeamKitEdit, toggleTeamProfileReport } from '../../core';
import type { RootState } from '../../store';
import {
  setTeamProfileConfirmApply,
  setTeamProfileConfirmTransfer,
  setTeamProfileEditDetails,
  setTeamProfileEditLogo,
  setTeamProfileEditSettings,
  setTeamProfileKickReason,
  toggleTeamProfileShowMergeInfo,
} from '../teamProfile.slice';

/** The pages of a team's profile. A page comes before the one that opens it, so the first open one is on top. */
const PAGES = [
  { flag: 'confirmTransfer', title: 'Transfer', toggle: setTeamProfileConfirmTransfer },
  { flag: 'confirmApply', title: 'Apply', toggle: setTeamProfileConfirmApply },
  { flag: 'kickReason', title: 'Reason', toggle: setTeamProfileKickReason },
  { flag: 'editLogo', title: 'Team Logo', toggle: setTeamProfileEditLogo },
  { flag: 'editDetails', title: 'Team Details', toggle: setTeamProfileEditDetails },
  { flag: 'editKit', title: 'Team Kit', toggle: setTeamKitEdit },
  { flag: 'reportProfile', title: 'Report', toggle: toggleTeamProfileReport },
  { flag: 'editSettings', title: 'Team Settings', toggle: setTeamProfileEditSettings },
  { flag: 'showMergeInfo', title: 'Team', toggle: toggleTeamProfileShowMergeInfo },
] as const;

export const innermostTeamPage = ({ teamProfile }: RootState) => PAGES.find(({ flag }) => teamProfile[flag]);

/** The page on merged teams only covers the tabs: the header can still be pressed. */
export const isProfileCovered = (state: RootState) => {
  const page = innermostTeamPage(state);
  return page !== undefined && page.flag !== 'showMergeInfo';
};
