import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';
import { createStyles, dispatch, useScale, useUnhurriedSelector } from '../../core';
import { UserAvatar } from '../../emblems';
import { hairline } from '../../ui';
import { type PossessionAlert, removePossessionAlert } from '../matchScreen.slice';
import { useSideColour } from '../sides';

const LIFETIME = 1000;
/**
 * Two equal CSS animations, shared by all alerts: each new rule would make the browser restyle the page, and switching between
 * the two restarts the animation.
 */
const rise = () => css.keyframes({ from: { transform: [{ translateY: '350%' }] } });
const RISES = [rise(), rise()];
const RISING = { animationDuration: 300, animationTimingFunction: cubicBezier(0.37, 2.05, 0.53, 0.76) } as const;

interface PossessionIncreaseAlertProps {
  event: PossessionAlert;
  isAwayTeamPlayer: boolean;
}

/**
 * "+N" and the player who has won it. In a crowd the same view shows one gain after the other, which is faster than mounting new
 * ones.
 */
function PossessionIncreaseAlert({ event: { id, user, possession }, isAwayTeamPlayer }: PossessionIncreaseAlertProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const [shown, setShown] = useState({ id, turn: 0 });
  if (shown.id !== id) setShown({ id, turn: 1 - shown.turn });
  useEffect(() => {
    const remove = () => dispatch(removePossessionAlert(id));
    const timer = setTimeout(remove, LIFETIME);
    return () => {
      clearTimeout(timer);
      remove();
    };
  }, [id]);

  return (
    <Animated.View
      style={[
        styles.alert,
        isAwayTeamPlayer ? styles.away : styles.home,
        styles[useSideColour(isAwayTeamPlayer)],
        RISING,
        { animationName: RISES[shown.turn] },
      ]}
    >
      <View style={[styles.player, isAwayTeamPlayer && styles.mirrored]}>
        <UserAvatar avatar={user.avatar} height={vspt(8)} />
        <Text numberOfLines={1} style={styles.name}>
          {user.playerUsername}
        </Text>
      </View>
      <Text style={styles.amount}>{`+${possession}`}</Text>
    </Animated.View>
  );
}

interface PointsIncreaseEventsProps {
  playId: number;
  isAwayTeam: boolean;
}

function PointsIncreaseEvents({ playId, isAwayTeam }: PointsIncreaseEventsProps) {
  const event = useUnhurriedSelector(({ matchScreen: { match, possessionAlerts } }) => {
    const team = isAwayTeam ? match.awayTeam : match.homeTeam;
    return possessionAlerts.find((alert) => alert.playId === playId && alert.teamId === team?.id);
  }, playId);
  return event && <PossessionIncreaseAlert event={event} isAwayTeamPlayer={isAwayTeam} />;
}

export const HomePointsIncreaseEvents = ({ playId }: { playId: number }) => (
  <PointsIncreaseEvents playId={playId} isAwayTeam={false} />
);
export const AwayPointsIncreaseEvents = ({ playId }: { playId: number }) => (
  <PointsIncreaseEvents playId={playId} isAwayTeam />
);

const useStyles = createStyles(({ vspt, hspt, text }) => {
  const shadow = {
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: hairline },
    textShadowRadius: hairline,
  };
  return {
    alert: {
      position: 'absolute',
      bottom: -vspt(3),
      zIndex: 5,
      minWidth: hspt(80),
      height: vspt(10),
      alignItems: 'center',
      paddingLeft: hspt(12),
      paddingRight: hspt(3),
      borderWidth: hairline,
      borderRadius: vspt(1),
      pointerEvents: 'none',
    },
    home: { left: hspt(28), flexDirection: 'row' },
    away: { right: hspt(28), flexDirection: 'row-reverse' },
    // Opaque, so that the number behind it does not show through; looks like 0.8 over a dark ground.
    blue: { backgroundColor: 'rgb(5, 140, 211)', borderColor: 'rgb(128, 187, 190)' },
    red: { backgroundColor: 'rgb(175, 6, 7)', borderColor: 'rgb(186, 129, 131)' },
    player: { flexDirection: 'row', alignItems: 'center' },
    mirrored: { flexDirection: 'row-reverse' },
    name: { ...text.p8, ...shadow, maxWidth: hspt(90), marginHorizontal: hspt(4) },
    amount: { ...text.h8, ...shadow },
  };
});
