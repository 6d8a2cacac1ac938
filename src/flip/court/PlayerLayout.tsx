import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { COURT_AVATAR_WIDTH, CourtAvatar } from '../../emblems';
import type { RankedPlayer } from '../../protocol';
import { LiveBullet, Picture } from '../../ui';
import { BouncingBall } from '../components/BouncingBall';
import {
  CourtPlayerPossession,
  type CourtPlayerPossessionProps,
  spokenPossession,
} from '../components/CourtPlayerPossession';
import { PlayerPositionLayout } from '../components/PlayerPositionLayout';

export interface PlayerLayoutProps extends Pick<CourtPlayerPossessionProps, 'iconRef' | 'onSetLayout'> {
  player: { user: RankedPlayer; possession: number; position: number };
  isCurrentPlayer?: boolean;
  isOnline?: boolean;
  /** The player may soon lose this place. */
  hasPositionAlert?: boolean;
  hasBall?: boolean;
  hasOpenProfile?: boolean;
  children?: ReactNode;
}

/** One figure on the court of a race. */
export function PlayerLayout({
  player: { user, possession, position },
  isCurrentPlayer = false,
  isOnline = false,
  hasPositionAlert,
  hasBall = isCurrentPlayer,
  hasOpenProfile,
  iconRef,
  onSetLayout,
  children,
}: PlayerLayoutProps) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <Picture name={isCurrentPlayer ? 'court_spot_own' : 'court_spot'} style={styles.spot} />
      <CourtPlayerPossession points={possession} iconRef={iconRef} onSetLayout={onSetLayout} />
      <CourtAvatar
        user={user}
        color={isCurrentPlayer ? 'orange' : 'black'}
        hasOpenProfile={hasOpenProfile}
        details={[`${position}.`, spokenPossession(possession)]}
      />
      {isOnline && <LiveBullet label="Online" hasShadow propStyles={styles.online} />}
      <PlayerPositionLayout position={position} hasPositionAlert={hasPositionAlert} />
      {hasBall && <BouncingBall />}
      {children}
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  figure: { width: vspt(COURT_AVATAR_WIDTH), alignItems: 'center' },
  spot: { position: 'absolute', bottom: -vspt(4.7), height: vspt(10.5) },
  online: { position: 'absolute', top: vspt(6), right: -vspt(0.5) },
}));
