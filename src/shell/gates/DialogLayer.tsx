import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { closeModal, createStyles, dispatch, ModalTypes, useAppSelector } from '../../core';
import { ModalError } from '../../frame';
import { Layer } from '../../ui';

const fadeIn: CSSAnimationProperties = { animationName: { from: { opacity: 0 } }, animationDuration: 200 };

/** Dims the whole screen and shows a dialog in the middle. */
export function DialogLayer({ part = 'modal', children }: { part?: 'modal' | 'message'; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Layer part={part} style={styles.layer}>
      <Animated.View style={[styles.content, fadeIn]}>{children}</Animated.View>
    </Layer>
  );
}

/** Shows errors from the modal queue on screens without `ModalSystem`. */
export function QueuedError() {
  const entry = useAppSelector(({ modalSystem }) =>
    modalSystem.modals.findLast(({ type }) => type === ModalTypes.Error),
  );
  if (!entry?.data || !('message' in entry.data)) return null;
  return (
    <DialogLayer part="message">
      <ModalError
        key={entry.addedAt}
        message={String(entry.data.message)}
        onClose={() => dispatch(closeModal(entry.addedAt))}
      />
    </DialogLayer>
  );
}

const useStyles = createStyles(() => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' },
}));
