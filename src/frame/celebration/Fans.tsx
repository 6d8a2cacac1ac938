import { View } from 'react-native';
import { createStyles, type PrizeStageName } from '../../core';
import type { Reward } from '../../protocol';
import { ModalGround, Picture } from '../../ui';

/** More rewards than this would cover their faces. */
const ROOM = 2;

interface FansProps {
  stage: PrizeStageName;
  rewards: readonly Reward[];
}

/** They stand at both sides of the rewards in a dialog's footer; beside texts there is no room for them. */
export function Fans({ stage, rewards }: FansProps) {
  const styles = useStyles();
  if (rewards.length > ROOM) return null;
  const picture = `fans_${stage}` as const;
  return (
    <ModalGround at="foot">
      <View style={[styles.side, styles.left]}>
        <Picture name={picture} style={[styles.both, styles.left]} />
      </View>
      <View style={[styles.side, styles.right]}>
        <Picture name={picture} style={[styles.both, styles.right]} />
      </View>
    </ModalGround>
  );
}

const useStyles = createStyles(({ vspt, viewportWidth }) => {
  // As tall as the footer, but never so broad that they meet.
  const height = Math.min(vspt(68), 0.4 * viewportWidth);
  return {
    side: { position: 'absolute', bottom: 0, width: 0.76 * height, height, overflow: 'hidden' },
    both: { position: 'absolute', height },
    left: { left: 0 },
    right: { right: 0 },
  };
});
