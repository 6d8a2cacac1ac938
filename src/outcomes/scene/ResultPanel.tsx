import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, useScale } from '../../core';
import { AndroidBackPressEventCatcher, Button, LinearGradient } from '../../ui';
import { FillExpireTimerAnimation } from './FillExpireTimerAnimation';

/** In `vspt`. */
const RESULT_PANEL_HEIGHT = 71;

interface ResultPanelProps {
  children: ReactNode;
  button: string;
  buttonRef?: Ref<View>;
  /** Called by the button, the back button, or after five seconds; possibly more than once. */
  onDone: () => unknown;
}

/** It rises from the floor without an edge, so that nobody above it is cut off. */
const DUSK = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.62)', 'rgba(0, 0, 0, 0.8)'] as const;

/** The panel that slides up with the result of a shot or a gift, and leads back. */
export function ResultPanel({ children, button, buttonRef, onDone }: ResultPanelProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const below = { transform: [{ translateY: vspt(63) }] };
  return (
    <Animated.View
      style={[
        styles.panel,
        { animationName: { from: below }, animationDuration: 300, animationTimingFunction: 'ease-out' },
      ]}
    >
      <LinearGradient colors={DUSK} locations={[0, 0.3, 1]} style={StyleSheet.absoluteFill} />
      <View style={styles.text}>{children}</View>
      <View>
        <Button itemRef={buttonRef} propStyles={styles.button} onPress={onDone}>
          {button}
        </Button>
        <FillExpireTimerAnimation onExpire={onDone} />
      </View>
      <AndroidBackPressEventCatcher onAndroidBackPress={() => void onDone()} />
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt, hspt, notchBottom }) => ({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: vspt(RESULT_PANEL_HEIGHT) + notchBottom,
    paddingBottom: notchBottom + vspt(6),
    alignItems: 'center',
  },
  text: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  button: { width: hspt(140), height: vspt(23) },
}));
