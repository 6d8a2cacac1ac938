import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { createStyles, dispatch, REPORT_TYPES, setTrophiesTooltip, useAppSelector, useLoad } from '../../core';
import { CommonLargeContentContainer, CommonModalContainer, LoadFailure, TrophiesTooltip } from '../../frame';
import { ReportProfile } from '../../profile';
import { Coverable, LoadingContainer, SectionTabs } from '../../ui';
import { getHallOfFame, getTeamHistory } from '../api';
import { useHasCaptainTooltip } from '../captainRule';
import { TeamProfileEditDetails } from '../captain/TeamProfileEditDetails';
import { TeamProfileEditKit } from '../captain/TeamProfileEditKit';
import { TeamProfileEditLogo } from '../captain/TeamProfileEditLogo';
import { TeamProfileEditSettings } from '../captain/TeamProfileEditSettings';
import { TeamProfileKickReason } from '../captain/TeamProfileKickReason';
import { TeamProfileHeader } from '../header/TeamProfileHeader';
import { TeamProfileConfirmApply, TeamProfileConfirmTransfer } from '../joining/confirmPages';
import { TabHallOfFame } from '../honours/TabHallOfFame';
import { TabHistory } from '../honours/TabHistory';
import { TabSquad } from '../squad/TabSquad';
import { setTeamProfileTransferTeam } from '../teamProfile.slice';
import { isProfileCovered } from './pages';
import { SettingsButton } from './SettingsButton';
import { TeamMergeInfo } from './TeamMergeInfo';
import { TeamOnlineUsers } from './TeamOnlineUsers';
import { TeamProfileHeaderBar } from './TeamProfileHeaderBar';
import { useSquad } from './useSquad';

const SECTION_TABS = ['SQUAD', 'HISTORY', 'HALL OF FAME'] as const;
type Section = (typeof SECTION_TABS)[number];

interface SectionsProps {
  activeTab: Section;
  setActiveTab: (tab: Section) => void;
}

function Sections({ activeTab, setActiveTab }: SectionsProps) {
  const styles = useStyles();
  const teamId = useAppSelector(({ teamProfile }) => teamProfile.team.id ?? 0);
  const history = useLoad(activeTab === 'HISTORY' ? teamId : 0, { request: () => getTeamHistory(teamId) });
  const hallOfFame = useLoad(activeTab === 'HALL OF FAME' ? teamId : 0, { request: () => getHallOfFame(teamId) });
  const hasMergeInfo = useAppSelector(({ teamProfile }) => teamProfile.showMergeInfo);

  const changeTab = (tab: Section) => {
    dispatch(setTrophiesTooltip(null));
    setActiveTab(tab);
  };

  return (
    <CommonLargeContentContainer>
      <Coverable isCovered={hasMergeInfo} style={styles.sections}>
        <SectionTabs tabs={SECTION_TABS} activeTab={activeTab} onPress={changeTab} />
        {activeTab === 'SQUAD' && <TabSquad />}
        {activeTab === 'HISTORY' && <TabHistory load={history} />}
        {activeTab === 'HALL OF FAME' && <TabHallOfFame load={hallOfFame} />}
      </Coverable>
      {hasMergeInfo && <TeamMergeInfo />}
    </CommonLargeContentContainer>
  );
}

interface TeamProfileProps {
  /** The player's own club if none is given. */
  teamId?: number;
  /** Inside the transfers modal, whose frame and bar it uses. */
  inTransfers?: boolean;
}

/** A club's profile, with the buttons for joining it. */
export function TeamProfile({ teamId, inTransfers = false }: TeamProfileProps) {
  const styles = useStyles();
  const ownTeamId = useAppSelector(({ userProfile }) => userProfile.userTeamId);
  const [activeTab, setActiveTab] = useState<Section>('SQUAD');
  const isCovered = useAppSelector(isProfileCovered);
  const hasTooltip = useHasCaptainTooltip();
  const isLoaded = useAppSelector(({ teamProfile }) => teamProfile.team.id !== undefined);
  const { isLoading, failure, loadAgain } = useSquad(teamId || ownTeamId);

  const hasSquad = isLoaded && !isLoading && !failure;

  useEffect(() => {
    // Set again on mount: if this profile replaces a closing one, that one's reset has cleared it.
    if (inTransfers && teamId) dispatch(setTeamProfileTransferTeam(teamId));
  }, [inTransfers, teamId]);

  return (
    <CommonModalContainer propStyles={styles.frame} isPage={inTransfers}>
      {!inTransfers && <TeamProfileHeaderBar />}
      {failure && <LoadFailure {...failure} onRetry={loadAgain} />}
      {!failure && !hasSquad && <LoadingContainer />}
      {hasSquad && (
        <>
          <Coverable isCovered={isCovered || hasTooltip} style={styles.content}>
            <TeamProfileHeader />
            <Sections activeTab={activeTab} setActiveTab={setActiveTab} />
          </Coverable>
          <Coverable
            isCovered={isCovered}
            pointerEvents="box-none"
            style={hasTooltip ? StyleSheet.absoluteFill : styles.settings}
          >
            <SettingsButton />
          </Coverable>
          <TrophiesTooltip />
          <TeamProfileKickReason />
          <TeamProfileEditSettings />
          <TeamProfileEditDetails />
          <TeamProfileEditLogo />
          <TeamProfileEditKit />
          <TeamProfileConfirmTransfer />
          <TeamProfileConfirmApply />
          <ReportProfile type={REPORT_TYPES.teamName} />
          <TeamOnlineUsers />
        </>
      )}
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, MODAL_HEADER_BAR_HEIGHT, MODAL_STANDARD_HEIGHT }) => ({
  frame: { height: MODAL_STANDARD_HEIGHT },
  content: { width: '100%', flexShrink: 1 },
  sections: { flex: 1 },
  // No larger than the button: over anything that covers a list, browsers wait for JavaScript before they scroll.
  settings: { position: 'absolute', top: 0, left: 0, width: vspt(20), height: MODAL_HEADER_BAR_HEIGHT + vspt(20) },
}));
