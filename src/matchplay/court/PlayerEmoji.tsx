import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
import { EmojiIcon } from '../../ui';
import { useEmoji } from '../emojis/useEmoji';
import { GROWING } from './growing';

interface PlayerEmojiProps {
  userId: number;
  isAwayTeam: boolean;
}

/** A player's current emoji, at the outer side of his card. */
export function PlayerEmoji({ userId, isAwayTeam }: PlayerEmojiProps) {
  const styles = useStyles();
  const emoji = useEmoji(userId);
  if (!emoji) return null;
  return (
    <Animated.View style={[styles.bubble, isAwayTeam ? styles.right : styles.left, GROWING]}>
      <EmojiIcon emoji={emoji} />
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  bubble: {
    position: 'absolute',
    // Below the online mark.
    top: vspt(10),
    width: vspt(11),
    height: vspt(11),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  left: { left: -vspt(5) },
  right: { right: -vspt(5) },
}));
