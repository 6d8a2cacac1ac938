import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
import { Duel } from '../../frame';
import { Picture } from '../../ui';
import { Confetti } from '../story/Confetti';

const PLAYERS = {
  blue: { blue: 'duel_won_blue', red: 'duel_lost_red' },
  red: { blue: 'duel_lost_blue', red: 'duel_won_red' },
} as const;
export const WON_DUEL_PICTURES = ['hoop_win', ...Object.values(PLAYERS).flatMap((duel) => Object.values(duel))];

interface WonDuelProps {
  winner: keyof typeof PLAYERS;
  /** Blue stands at the right. */
  isSwapped: boolean;
  /** The match has been won this moment, so the change is animated. */
  isNew: boolean;
  isSmall: boolean;
}

/** The end of a match: the winner cheers before golden rays, the loser hangs his head. */
export function WonDuel({ winner, isSwapped, isNew, isSmall }: WonDuelProps) {
  const styles = useStyles();
  const end = [styles.end, (winner === 'blue') === isSwapped && styles.otherEnd];
  return (
    <>
      <View style={end}>
        <Animated.View style={[styles.light, isNew && FLARE]}>
          <Picture name="hoop_win" style={styles.rays} />
        </Animated.View>
      </View>
      <Duel {...PLAYERS[winner]} isSwapped={isSwapped} isSmall={isSmall} leaping={isNew ? winner : undefined} />
      {isNew && (
        <View style={end}>
          <Confetti side={winner} after={0} depth={60} />
        </View>
      )}
    </>
  );
}

const FLARE = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.2 }] }, '60%': { transform: [{ scale: 1.15 }] } },
  animationDuration: 500,
} as const;

/** In vertical units. */
const RAYS = 92;

const useStyles = createStyles(({ vspt }) => ({
  end: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '45%',
    height: vspt(53),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  otherEnd: { left: '55%', transform: [{ scaleX: -1 }] },
  light: { position: 'absolute', left: vspt(23 - RAYS / 2), top: vspt(22 - RAYS / 2) },
  rays: { width: vspt(RAYS), height: vspt(RAYS) },
}));
