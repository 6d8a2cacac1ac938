import { View } from 'react-native';
import { createStyles, openTeamProfile, useIsUserTeam } from '../../core';
import { TeamLogo } from '../../emblems';
import type { EitherTeam } from '../../protocol';
import { FitText, Flag, Touchable } from '../../ui';
import { TeamOnlinePlayersCount } from './TeamOnlinePlayersCount';

interface MatchHeaderTeamProps {
  team: EitherTeam;
  isAwayTeam?: boolean;
  inModal?: boolean;
}

/** The emblem and the name are the same button: screen readers and the keyboard only get one of them. */
const SILENT = { accessible: false, tabIndex: -1, 'aria-hidden': true } as const;

/** One side of the match plate: its emblem over its name. */
export function MatchHeaderTeam({ team, isAwayTeam = false, inModal = false }: MatchHeaderTeamProps) {
  const styles = useStyles();
  const isOwn = useIsUserTeam(team.id);
  const open = () => openTeamProfile(team.id, team.nationalTeam);
  const shift = inModal ? styles.modalShift.width : styles.shift.width;
  return (
    <View style={[styles.column, { left: isAwayTeam ? -shift : shift }]}>
      <Touchable label={team.name} disabled={inModal} {...(inModal && SILENT)} onPress={open} style={styles.emblem}>
        {team.nationalTeam ? <Flag type={team.flag} propStyles={styles.flag} /> : <TeamLogo logo={team.logo} />}
        {!inModal && <TeamOnlinePlayersCount teamId={team.id} />}
      </Touchable>
      <Touchable {...(!inModal && SILENT)} onPress={open} style={styles.nameArea}>
        <FitText numberOfLines={2} style={isOwn ? styles.ownName : styles.name}>
          {team.name}
        </FitText>
      </Touchable>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  column: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'flex-end' },
  shift: { width: hspt(5) },
  modalShift: { width: hspt(14) },
  emblem: { height: vspt(28), alignItems: 'center', justifyContent: 'center' },
  // Not higher: a flag as high as an emblem would hide the side's colour.
  flag: { height: vspt(21) },
  // On tablets two lines need a little of the emblem's room.
  nameArea: { width: '100%', height: vspt(15), marginTop: -vspt(1), justifyContent: 'center' },
  name: { ...text.p8small, textAlign: 'center' },
  ownName: { ...text.h8small, textAlign: 'center' },
}));
