import { createStyles, type Layout, ModalTypes, openTeamProfile, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import { useCloseModal } from '../../frame';
import { Button, Flag, ImageIcon, useMeasuredView } from '../../ui';

interface SwitchTeamButtonProps {
  /** The profile with this button, which opens the other one. */
  modalType: typeof ModalTypes.TeamProfile | typeof ModalTypes.NationalTeamProfile;
  onMeasured?: (layout: Layout) => void;
}

/** Switches between the profiles of the player's club and his national team. */
export function SwitchTeamButton({ modalType, onMeasured }: SwitchTeamButtonProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const close = useCloseModal();
  const { view: button, measureAtRest } = useMeasuredView((layout) => onMeasured?.(layout));
  const { activeTeam, activeNationalTeam } = useAppSelector(({ userAccount }) => userAccount);
  if (!activeTeam || !activeNationalTeam) return null;
  const isClub = modalType === ModalTypes.TeamProfile;

  const switchTeam = () => {
    close();
    openTeamProfile(isClub ? activeNationalTeam.id : activeTeam.id, isClub);
  };

  return (
    <Button
      label={isClub ? 'NATIONAL TEAM' : 'CLUB TEAM'}
      color="grey"
      onPress={switchTeam}
      itemRef={button}
      onLayout={onMeasured && (() => measureAtRest())}
      propStyles={styles.button}
    >
      <ImageIcon type="SWITCH_TEAM" height={vspt(7)} propStyles={styles.icon} />
      {isClub ? (
        <Flag type={activeNationalTeam.flag} propStyles={{ height: vspt(9) }} />
      ) : (
        <TeamLogo logo={activeTeam.logo} propStyles={{ width: vspt(9) }} />
      )}
    </Button>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  button: { width: hspt(68), height: vspt(14) },
  icon: { marginRight: hspt(6) },
}));
