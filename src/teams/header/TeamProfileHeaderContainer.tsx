import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, MODAL_PICTURE_RATIO } from '../../core';
import { ModalGround } from '../../ui';

/** The picture at the top of a team's profile; the modal's bar covers its upper edge. */
export function TeamProfileHeaderContainer({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <ModalGround at="top" picture="bg_team_profile_header" />
      {children}
    </View>
  );
}

const useStyles = createStyles(({ hspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  band: {
    width: '100%',
    aspectRatio: MODAL_PICTURE_RATIO,
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
    paddingHorizontal: hspt(15),
  },
}));
