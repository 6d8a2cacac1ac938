import type { Ref } from 'react';
import { type Image, type LayoutChangeEvent, View } from 'react-native';
import { createStyles } from '../../../core';
import { COURT_AVATAR_WIDTH, CourtAvatar } from '../../../emblems';
import type { AcademyPlayer } from '../../academyScreen.slice';
import { BouncingBall } from '../../components/BouncingBall';
import { CourtPlayerPossession } from '../../components/CourtPlayerPossession';
import { PlayerPositionLayout } from '../../components/PlayerPositionLayout';

export interface PlayerLayoutProps {
  player: AcademyPlayer;
  isCurrentPlayer?: boolean;
  iconRef?: Ref<Image>;
  onSetLayout?: (event: LayoutChangeEvent) => void;
}

/** One figure of the race. */
export function PlayerLayout({ player, isCurrentPlayer = false, iconRef, onSetLayout }: PlayerLayoutProps) {
  const styles = useStyles();
  const { user, possession, position } = player;
  return (
    <View style={styles.figure}>
      <CourtPlayerPossession points={possession} iconRef={iconRef} onSetLayout={onSetLayout} />
      <CourtAvatar user={user} color={isCurrentPlayer ? 'orange' : 'black'} />
      <PlayerPositionLayout position={position} />
      {isCurrentPlayer && <BouncingBall />}
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  figure: { width: vspt(COURT_AVATAR_WIDTH), alignItems: 'center' },
}));
