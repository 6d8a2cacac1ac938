import Animated from 'react-native-reanimated';
import { createStyles, useAppSelector } from '../../core';
import { EmojiIcon } from '../../ui';

export interface PlayerEmojiProps {
  userId: number;
  isAwayTeam: boolean;
}

/** What a player has last shown to the others, at the outer side of his card. */
export function PlayerEmoji({ userId, isAwayTeam }: PlayerEmojiProps) {
  const styles = useStyles();
  const emoji = useAppSelector(
    ({ matchPlayScreen }) => matchPlayScreen.emojis.find((entry) => entry.userId === userId)?.emoji ?? 0,
  );
  if (!emoji) return null;
  return (
    <Animated.View style={[styles.bubble, isAwayTeam ? styles.right : styles.left, GROWING]}>
      <EmojiIcon emoji={emoji} />
    </Animated.View>
  );
}

const GROWING = {
  animationName: { from: { transform: [{ scale: 0.2 }] } },
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
} as const;

const useStyles = createStyles(({ vspt }) => ({
  bubble: {
    position: 'absolute',
    top: vspt(8),
    width: vspt(11),
    height: vspt(11),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  left: { left: -vspt(5) },
  right: { right: -vspt(5) },
}));
