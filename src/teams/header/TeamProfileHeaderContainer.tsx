import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, MODAL_PICTURE_RATIO } from '../../core';
import { teamLight } from '../../emblems';
import type { Logo } from '../../protocol';
import { ModalGround, RowLight } from '../../ui';

interface TeamProfileHeaderContainerProps {
  /** Of the team whose colour lights the picture. */
  logo?: Logo;
  children?: ReactNode;
}

/** The picture at the top of a team's profile; the modal's bar covers its upper edge. */
export function TeamProfileHeaderContainer({ logo, children }: TeamProfileHeaderContainerProps) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <ModalGround at="top" picture="bg_team_profile_header" />
      {logo && (
        <View style={styles.light}>
          <RowLight colour={teamLight(logo)} width="62%" />
        </View>
      )}
      {children}
    </View>
  );
}

const useStyles = createStyles(({ hspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  light: { position: 'absolute', top: MODAL_HEADER_BAR_HEIGHT, right: 0, bottom: 0, left: 0 },
  band: {
    width: '100%',
    aspectRatio: MODAL_PICTURE_RATIO,
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
    paddingHorizontal: hspt(15),
  },
}));
