import { createStyles, useAppSelector } from '../../core';
import { AndroidBackPressEventCatcher, BackButton } from '../../ui';

/** Back to the cards, for a player whose choice could not be sent. He may also choose again: then it is gone until that has failed. */
export function WayOut({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const isChoosing = useAppSelector(({ common }) => common.pressedDirection > 0);
  if (isChoosing) return null;
  return (
    <>
      <BackButton onPress={onPress} propStyles={styles.button} />
      <AndroidBackPressEventCatcher onAndroidBackPress={onPress} />
    </>
  );
}

const useStyles = createStyles(({ notchTop }) => ({ button: { top: notchTop } }));
