import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { MVP_REWARD_CONTAINER_HEIGHT } from './sizes';

interface ContainerProps {
  /** The first tier's row is higher: its progress bar extends down to the start, beside the extra reward. */
  rewardTier?: number;
  children: ReactNode;
}

/** The left part of a row, for the card. */
export function RewardCardContainer({ children }: Pick<ContainerProps, 'children'>) {
  return <View style={useStyles().card}>{children}</View>;
}

/** The right part of a row, for the progress bar. */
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
    // The player's marker may overlap the next row.
    current: { zIndex: 1 },
  };
});
