import { createStyles } from '../../core';
import { Picture, Touchable } from '../../ui';
import { useCloseModal } from './useCloseModal';

/** In the upper right corner of its parent; closes the modal by default. */
export function CloseModalButton({ onPress }: { onPress?: () => void }) {
  const styles = useStyles();
  const close = useCloseModal();
  return (
    <Touchable label="Close" activeOpacity={0.7} onPress={onPress ?? close} hitSlop={6} style={styles.corner}>
      <Picture name="btn_close" style={styles.cross} />
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 100,
    width: vspt(16),
    height: vspt(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: vspt(12), height: vspt(12) },
}));
