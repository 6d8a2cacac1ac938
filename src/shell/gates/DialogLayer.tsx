import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { createStyles, dispatch, ModalTypes, removeModalByType, useAppSelector } from '../../core';
import { ModalError } from '../../frame';
import { Layer, PictureBackground } from '../../ui';

const fadeIn: CSSAnimationProperties = { animationName: { from: { opacity: 0 } }, animationDuration: 200 };

/** Shows a dialog in the middle, in an empty tunnel: it would cut whatever else stood behind it. */
export function DialogLayer({ part = 'modal', children }: { part?: 'modal' | 'message'; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Layer part={part} style={styles.layer}>
      <Animated.View style={[StyleSheet.absoluteFill, fadeIn]}>
        <PictureBackground name="bg_join_team" style={styles.content}>
          <View style={styles.dusk} />
          {children}
        </PictureBackground>
      </Animated.View>
    </Layer>
  );
}

/** Shows errors from the modal queue on screens without `ModalSystem`. */
export function QueuedError() {
  const message = useAppSelector(({ modalSystem }) => {
    const { data } = modalSystem.modals.findLast(({ type }) => type === ModalTypes.Error) ?? {};
    return data && 'message' in data ? String(data.message) : null;
  });
  if (message === null) return null;
  return (
    <DialogLayer part="message">
      <ModalError message={message} onClose={() => dispatch(removeModalByType(ModalTypes.Error))} />
    </DialogLayer>
  );
}

const useStyles = createStyles(() => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dusk: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
}));
