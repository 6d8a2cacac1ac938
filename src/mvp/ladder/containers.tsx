import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { MVP_REWARD_CONTAINER_HEIGHT } from './sizes';

interface ContainerProps {
  /** The way goes on below the first tier, to the start beside the extra reward. */
  rewardTier?: number;
  children: ReactNode;
}

/** On the left, for a card. */
export function RewardCardContainer({ children }: Pick<ContainerProps, 'children'>) {
  return <View style={useStyles().card}>{children}</View>;
}

/** On the right, for the way of the points. */
export function RewardPointsContainer({
  rewardTier,
  isCurrent = false,
  children,
}: ContainerProps & { isCurrent?: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.points, rewardTier === 1 && styles.firstTier, isCurrent && styles.current]}>{children}</View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => {
  const height = vspt(MVP_REWARD_CONTAINER_HEIGHT);
  return {
    card: { height, alignItems: 'flex-end', justifyContent: 'center', paddingRight: hspt(10) },
    points: { height, paddingLeft: hspt(40) },
    firstTier: { height: 1.5 * height },
    // The player's marker may stand on the edge.
    current: { zIndex: 1 },
  };
});
