import { useState } from 'react';
import { View } from 'react-native';
import {
  createStyles,
  dispatch,
  ModalTypes,
  openModal,
  toggleTeamProfileReport,
  useAppSelector,
  useIsUserTeam,
  useScale,
} from '../../core';
import { TeamLogo } from '../../emblems';
import { FlagButton } from '../../profile';
import { Button, FitText, hardTextShadow } from '../../ui';
import { useIsManager } from '../captainRule';
import { ApplyButton, JoinButton, type JoinButtonProps } from '../joining/joinButtons';
import { JoinButtonTooltip } from '../joining/JoinButtonTooltip';
import type { JoinObstacle } from '../joining/joinRule';
import { SwitchTeamButton } from './SwitchTeamButton';
import { TeamInfo } from './TeamInfo';
import { TeamProfileHeaderContainer } from './TeamProfileHeaderContainer';

function TransfersButton() {
  const styles = useStyles();
  return (
    <Button
      color="grey"
      onPress={() => openModal({ type: ModalTypes.Transfers })}
      propStyles={styles.transfers}
      captionStyles={styles.caption}
    >
      TRANSFERS
    </Button>
  );
}

function TopContainer({ onRefuse }: JoinButtonProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { id = 0, name, logo, status } = useAppSelector(({ teamProfile }) => teamProfile.team);
  const isOwn = useIsUserTeam(id);
  const isClub = useAppSelector(({ userProfile }) => userProfile.userTeamId === id);
  // Beside the gear.
  const left = useIsManager() ? vspt(12) : 0;
  const EntranceButton = status === 'open' ? JoinButton : ApplyButton;
  return (
    <View style={styles.top}>
      <TeamLogo logo={logo} propStyles={{ height: vspt(38), marginLeft: left }} />
      <View style={styles.nameBox}>
        <FlagButton onReport={isClub ? undefined : () => dispatch(toggleTeamProfileReport(true))}>
          <FitText style={styles.name} numberOfLines={2}>
            {name}
          </FitText>
        </FlagButton>
      </View>
      <View style={styles.buttons}>
        {isOwn ? (
          <>
            <TransfersButton />
            <SwitchTeamButton modalType={ModalTypes.TeamProfile} />
          </>
        ) : (
          <EntranceButton onRefuse={onRefuse} />
        )}
      </View>
    </View>
  );
}

/** The club's name and logo, and the button for joining it. */
export function TeamProfileHeader() {
  const [obstacle, setObstacle] = useState<JoinObstacle | null>(null);
  const logo = useAppSelector(({ teamProfile }) => teamProfile.team.logo);
  return (
    <TeamProfileHeaderContainer logo={logo}>
      <TopContainer onRefuse={setObstacle} />
      <TeamInfo />
      {obstacle && <JoinButtonTooltip obstacle={obstacle} onAnimationEnd={() => setObstacle(null)} />}
    </TeamProfileHeaderContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  top: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  nameBox: { flex: 1, marginHorizontal: hspt(8) },
  name: { ...text.h6small, ...hardTextShadow },
  buttons: { height: '100%', alignItems: 'flex-end', justifyContent: 'space-evenly' },
  transfers: { width: hspt(90), height: vspt(14.5) },
  caption: text.h8,
}));
