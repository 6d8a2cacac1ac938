import { createStyles, useAppSelector } from '../../core';
import { AndroidBackPressEventCatcher, BackButton } from '../../ui';

interface WayOutProps {
  /** The choice confirmed by the server; 0 as long as there is none. */
  selectedDirection: number;
  onPress: () => void;
}

/** Back to the cards, for a player whose choice could not be sent. If he chooses again or the answer comes after all, it is gone. */
export function WayOut({ selectedDirection, onPress }: WayOutProps) {
  const styles = useStyles();
  const pressedDirection = useAppSelector(({ common }) => common.pressedDirection);
  if (selectedDirection || pressedDirection) return null;
  return (
    <>
      <BackButton onPress={onPress} propStyles={styles.button} />
      <AndroidBackPressEventCatcher onAndroidBackPress={onPress} />
    </>
  );
}

const useStyles = createStyles(({ notchTop }) => ({ button: { top: notchTop } }));
