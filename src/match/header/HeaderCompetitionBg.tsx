import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { competitionOf, createStyles, HomeNavigationScreens, useAppSelector } from '../../core';
import { Duel } from '../../frame';
import { Picture } from '../../ui';
import { useIsUserTeamAway, winnerOf } from '../sides';
import { Confetti } from '../story/Confetti';

const DECIDED = {
  blue: { blue: 'duel_won_blue', red: 'duel_lost_red' },
  red: { blue: 'duel_lost_blue', red: 'duel_won_red' },
} as const;

/** Whether the match has been won before the player's eyes; what a new look at it brings has happened without him. */
function useHasSeenVictory(hasWinner: boolean) {
  const lookedAt = useAppSelector(({ matchScreen }) => matchScreen.updatedAt);
  const [look, setLook] = useState({ lookedAt, hasWinner });
  if (look.lookedAt !== lookedAt) setLook({ lookedAt, hasWinner });
  return hasWinner && !look.hasWinner;
}

/** The competition's players at both ends of a match's header; they step back while a play's story is told. */
export function HeaderCompetitionBg() {
  const styles = useStyles();
  const type = useAppSelector(({ matchScreen }) => matchScreen.match.competition?.type ?? 0);
  const isSwapped = useIsUserTeamAway();
  const winner = useAppSelector(winnerOf);
  const isNew = useHasSeenVictory(winner !== undefined);
  const isDim = useAppSelector(
    ({ matchScreen, navigation }) =>
      matchScreen.stories.length > 0 && navigation.screen === HomeNavigationScreens.MatchPlay,
  );
  const duel = competitionOf(type)?.duel;
  if (!duel || !winner) return duel && <Duel {...duel} isSwapped={isSwapped} isDim={isDim} />;
  const end = [styles.end, (winner === 'blue') === isSwapped && styles.otherEnd];
  return (
    <>
      <View style={end}>
        <Animated.View style={[styles.light, isNew && FLARE]}>
          <Picture name="hoop_win" style={styles.rays} />
        </Animated.View>
      </View>
      <Duel {...DECIDED[winner]} isSwapped={isSwapped} leaping={isNew ? winner : undefined} />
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
